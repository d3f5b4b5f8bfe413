/*
 * Lists the kinds of target that a custom link can have.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const CustomLinkType = defineEnum(['webUrl', 'phoneNumber', 'emailAddress'])
export type CustomLinkType = EnumValue<typeof CustomLinkType>
