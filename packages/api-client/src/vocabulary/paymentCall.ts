import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The state of a telephone call in which a rider's card details are collected. */
export const PayCallStatus = defineEnum(['inProgress', 'completed', 'failed'])
export type PayCallStatus = EnumValue<typeof PayCallStatus>

/** The state of each card detail asked for in such a call. */
export const PayDataStatus = defineEnum(['pending', 'completed', 'skipped'])
export type PayDataStatus = EnumValue<typeof PayDataStatus>
