/*
 * Gives canned messages a sender kind and a state, each as run-time values with a type to match.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Who may send a canned message. */
export const QuickReplyType = defineEnum(['driver', 'dispatcher'])
export type QuickReplyType = EnumValue<typeof QuickReplyType>

export const QuickReplyStatus = defineEnum(['active', 'archived'])
export type QuickReplyStatus = EnumValue<typeof QuickReplyStatus>
