import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/* Settings of the geography service's routing data. */

export const UTurnPenalty = defineEnum(['none', 'normal', 'high'])
export type UTurnPenalty = EnumValue<typeof UTurnPenalty>

export const VehicleClass = defineEnum(['car', 'bus'])
export type VehicleClass = EnumValue<typeof VehicleClass>

/** Reads both ways: from the class to its weight and from the weight to its class. */
export const VehicleClassMaxWeight = { Car: 2.5, Bus: 5, 2.5: 'Car', 5: 'Bus' } as const
