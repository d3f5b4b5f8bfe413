import type { ExpandedRider, FareCalculationSettings, FareContext, RiderFare } from './fareContext'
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

  return riders.map(({ type, index }, position) => {
    const computed = isVariable
      ? calculateVariableFare(fare, type, context, settings, position)
      : (fare.fare ?? 0)
    const amount = overrides.reduce((price, step) => step(type, price, position), computed)
    const cents = Math.max(0, amount)
    return { riderType: type, index, baseCents: cents, finalCents: cents, blocked: false }
  })
}

/** The ceiling wins where it lies below the floor. */
function calculateVariableFare(
  fare: FareDefinition,
  riderType: RiderType,
  { distanceMeters, durationSeconds }: FareContext,
  { distanceUnit }: FareCalculationSettings,
  position: number,
): number {
  const { perDistanceFare, perDurationFare, minimumFare = -Infinity, maximumFare } = fare
  const modify = (price = 0, modifiers: ModifierDefinition[] = []) =>
    modifiers.reduce(
      (current, modifier) => V2ModifierEvaluator.create(modifier)(riderType, current, position),
      price,
    )

  const distance =
    perDistanceFare && distanceMeters !== undefined
      ? V2ConditionEvaluator.convertToUnit(distanceMeters, distanceUnit)
      : undefined
  const distancePart =
    countIntervals(distance, fare.includedDistance, perDistanceFare?.distanceInterval ?? 1) *
    modify(perDistanceFare?.fare, perDistanceFare?.modifiers)
  const durationPart =
    countIntervals(
      durationSeconds,
      fare.includedDuration,
      perDurationFare?.durationInterval ?? 60,
    ) * modify(perDurationFare?.fare, perDurationFare?.modifiers)

  const sum = modify(fare.fare, fare.baseFareModifiers) + distancePart + durationPart
  const ceiling =
    maximumFare === undefined ? Infinity : modify(maximumFare, fare.maximumFareModifiers)
  return Math.min(ceiling, Math.max(minimumFare, sum))
}

/** Intervals begun beyond what the base covers. An interval is never shorter than 1. */
function countIntervals(amount = 0, included = 0, interval: number): number {
  return Math.max(0, Math.ceil((amount - included) / Math.max(1, interval)))
}
