/*
 * Lists outside platforms, with values that begin with a capital.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ExternalPlatform = defineEnum(['Routematch', 'Trapeze'])
export type ExternalPlatform = EnumValue<typeof ExternalPlatform>
