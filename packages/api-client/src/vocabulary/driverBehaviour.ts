/*
 * Lists what a driver can be doing and which behaviour can be reported, and tells at which kinds
 * of stop a prolonged stop can occur.
 */
import { SlotType } from '@quillon/domain-logic/slot'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const DriverActivity = defineEnum([
  'boarding',
  'transporting',
  'deadheading',
  'onBreak',
  'idle',
])
export type DriverActivity = EnumValue<typeof DriverActivity>

export const DriverBehaviourType = defineEnum([
  'latePullout',
  'latePullin',
  'offline',
  'prolongedStop',
  'unexpectedStop',
  'idleOutsideServiceZone',
])
export type DriverBehaviourType = EnumValue<typeof DriverBehaviourType>

/** Where a vehicle can stand too long. */
export const PROLONGED_STOP_TYPES = [SlotType.Pickup, SlotType.Dropoff, SlotType.RouteStop] as const

export function isDriverBehaviourProlongedStopType(
  value: unknown,
): value is (typeof PROLONGED_STOP_TYPES)[number] {
  // Compares one by one because includes would not accept an unknown value in TypeScript; null or
  // any other foreign value simply gives false.
  return PROLONGED_STOP_TYPES.some((type) => type === value)
}
