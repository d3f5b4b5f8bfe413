import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** What an entry in a duty's schedule stands for. */
export const SlotType = defineEnum([
  'vehicleLocation',
  'startLocation',
  'pickup',
  'dropoff',
  'endLocation',
  'routeStop',
  'driverBreak',
])
export type SlotType = EnumValue<typeof SlotType>

export const SlotStatus = defineEnum(['scheduled', 'completed', 'cancelled'])
export type SlotStatus = EnumValue<typeof SlotStatus>
