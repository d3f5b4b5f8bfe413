import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * `ExternalDispatcher` is an outside provider's dispatcher, `Engine` the platform's own
 * dispatching.
 */
export const RequestCancelledBy = defineEnum([
  'driver',
  'rider',
  'admin',
  'externalDispatcher',
  'engine',
])
export type RequestCancelledBy = EnumValue<typeof RequestCancelledBy>

export const RequestCancellationReason = defineEnum([
  'noShow',
  'riderBan',
  'lateDriver',
  'alternativeMethod',
  'scheduleChange',
  'other',
])
export type RequestCancellationReason = EnumValue<typeof RequestCancellationReason>

export const RequestCancellationFault = defineEnum(['driverFault', 'riderFault', 'noFault'])
export type RequestCancellationFault = EnumValue<typeof RequestCancellationFault>
