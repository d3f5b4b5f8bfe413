/*
 * Names the units of distance, converts kilometres to miles and sets a daily limit.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const UnitsOfDistance = defineEnum(['km', 'mi'], { Kilometer: 'km', Mile: 'mi' })
export type UnitsOfDistance = EnumValue<typeof UnitsOfDistance>

const MILES_PER_KILOMETER = 0.621371

/**
 * Doesn't round: 2414 kilometres give about 1499.99 miles, just under the limit of 1500.
 */
export function kmToMiles(kilometers: number): number {
  return kilometers * MILES_PER_KILOMETER
}

/** The same limit in either unit. */
export const MAX_DISTANCE_PER_DAY: Readonly<Record<UnitsOfDistance, number>> = {
  mi: 1500,
  km: 2414,
}
