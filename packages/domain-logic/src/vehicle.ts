import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** How a vehicle's capacity is described: by seats and counted equipment, or by its type. */
export const VehicleCapacityType = defineEnum(['legacy', 'vehicleType'])
export type VehicleCapacityType = EnumValue<typeof VehicleCapacityType>

/** What may take a spot in a vehicle. */
export const VehicleOccupancySpotOptionType = defineEnum(['rider', 'feature'])
export type VehicleOccupancySpotOptionType = EnumValue<typeof VehicleOccupancySpotOptionType>

const AVERAGE_SPEED_KMPH = 20

/** For rough estimates of travel times. */
export const VehicleConstants = {
  AVERAGE_SPEED_KMPH,
  AVERAGE_SPEED_METERS_PER_SECOND: AVERAGE_SPEED_KMPH / 3.6,
}
