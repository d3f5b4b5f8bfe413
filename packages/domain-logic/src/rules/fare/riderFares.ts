/*
 * Works out the starting fare of each rider before the fare rules change it. A fare with a
 * distance or duration price is summed from its components and held between floor and ceiling;
 * otherwise the flat amount is taken. Override modifiers then run over either result, and the
 * outcome becomes both the base and the final price.
 */
import type { ExpandedRider, FareCalculationSettings, FareContext, RiderFare } from './fareContext'
import { withoutNoise } from './ranges'
import { V2ConditionEvaluator } from './V2ConditionEvaluator'
import { V2ModifierEvaluator } from './V2ModifierEvaluator'
import type { ModifierDefinition } from '../../fareModifier'
import type { FareDefinition } from '../../fareRuleData'
import type { RiderType } from '../../rider'

/** Prices every rider by one fare, flat or by distance and duration. */
export function calculatePerRiderFares(
  fare: FareDefinition,
  riders: readonly ExpandedRider[],
  context: FareContext,
  settings: FareCalculationSettings,
): RiderFare[] {
  // Made once for all riders, so that steps which count riders of a type can do so.
  const overrides = (fare.fareOverrideModifiers ?? []).map(V2ModifierEvaluator.create)
  const isVariable = fare.perDistanceFare ?? fare.perDurationFare

  // `position` is the place in the whole list, while `index` counts within one entry of the
  // context; modifiers get the former.
  return riders.map(({ type, index }, position) => {
    const computed = isVariable
      ? calculateVariableFare(fare, type, context, settings, position)
      : (fare.fare ?? 0)
    // Overrides run in their listed order, each on the price the one before left, and may lead
    // past the floor or ceiling of a variable fare.
    const amount = overrides.reduce((price, step) => step(type, price, position), computed)
    const cents = Math.max(0, amount)
    return { riderType: type, index, baseCents: cents, finalCents: cents, blocked: false }
  })
}

/** The ceiling wins where it lies below the floor. */
export function calculateVariableFare(
  fare: FareDefinition,
  riderType: RiderType,
  context: FareContext,
  settings: FareCalculationSettings,
  position: number,
): number {
  const { minimumFare = -Infinity, maximumFare } = fare
  const sum =
    modify(fare.fare, fare.baseFareModifiers, riderType, position) +
    calculateDistanceComponent(fare, riderType, context, settings, position) +
    calculateDurationComponent(fare, riderType, context, position)
  const ceiling =
    maximumFare === undefined
      ? Infinity
      : modify(maximumFare, fare.maximumFareModifiers, riderType, position)
  // With a floor of 500, a ceiling of 400 and a sum of 300, the floor lifts the sum to 500 and the
  // ceiling cuts it to 400.
  return Math.min(ceiling, Math.max(minimumFare, sum))
}

export function calculateDistanceComponent(
  { perDistanceFare, includedDistance }: FareDefinition,
  riderType: RiderType,
  { distanceMeters }: FareContext,
  { distanceUnit }: FareCalculationSettings,
  position: number,
): number {
  if (!perDistanceFare || distanceMeters === undefined) return 0
  const distance = V2ConditionEvaluator.convertToUnit(distanceMeters, distanceUnit)
  const { fare, modifiers, distanceInterval = 1 } = perDistanceFare
  // The included distance and the interval are in the settings' unit, so the metres must be
  // converted first.
  const intervals = countIntervals(distance, includedDistance, distanceInterval)
  return intervals * modify(fare, modifiers, riderType, position)
}

export function calculateDurationComponent(
  { perDurationFare, includedDuration }: FareDefinition,
  riderType: RiderType,
  { durationSeconds }: FareContext,
  position: number,
): number {
  if (!perDurationFare) return 0
  const { fare, modifiers, durationInterval = 60 } = perDurationFare
  // An unknown duration counts as 0 and adds nothing. The default interval of 60 seconds makes the
  // price one per minute.
  const intervals = countIntervals(durationSeconds, includedDuration, durationInterval)
  return intervals * modify(fare, modifiers, riderType, position)
}

function modify(
  price = 0,
  modifiers: ModifierDefinition[] = [],
  riderType: RiderType,
  position: number,
): number {
  return modifiers.reduce(
    (current, modifier) => V2ModifierEvaluator.create(modifier)(riderType, current, position),
    price,
  )
}

/** Intervals begun beyond what the base covers. An interval is never shorter than 1. */
function countIntervals(amount = 0, included = 0, interval: number): number {
  // With 610 seconds, none included and an interval of 60, 10.17 becomes 11 intervals. Without the
  // rounding, a quotient of 2.0000000000000004 would be charged as 3.
  return Math.max(0, Math.ceil(withoutNoise((amount - included) / Math.max(1, interval))))
}
