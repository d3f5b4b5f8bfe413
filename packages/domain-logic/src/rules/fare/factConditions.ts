/*
 * Tests single facts of a trip against fare conditions. Each exported evaluator picks one fact
 * from the context and hands it to evaluateFact, which either runs the test or reports a false
 * result with a warning. A false result alone therefore doesn't tell whether the fact was missing;
 * the warnings do.
 */
import type { Condition } from './conditions'
import type { FareContext } from './fareContext'
import { isWithin, type Bounds } from './ranges'

/** Warnings name the conditions that were left unevaluated for want of a fact. */
export type ConditionResult = { result: boolean; warnings: string[] }

function evaluateFact<Fact>(
  fact: Fact | null | undefined,
  label: string,
  fieldName: keyof FareContext,
  test: (fact: Fact) => boolean,
): ConditionResult {
  // The loose comparison catches null and undefined alike, while 0 and false are known facts and
  // get tested.
  return fact == null
    ? { result: false, warnings: [`${label} condition not evaluated (no ${fieldName})`] }
    : { result: test(fact), warnings: [] }
}

/**
 * Both bounds are inclusive and a missing one is open: with only a `min` of 3, a value of 3 passes
 * and 2 fails.
 */
export const evaluateBoundsCondition = (
  value: number | null | undefined,
  condition: Bounds,
  label: string,
  fieldName: keyof FareContext,
) => evaluateFact(value, label, fieldName, isWithin(condition))

export const evaluateRideCountBoundsCondition = (
  condition: Condition<'RIDE_COUNT'>,
  { priorRideCount }: FareContext,
) => evaluateBoundsCondition(priorRideCount, condition, 'RideCount', 'priorRideCount')

export const evaluateDayCountBoundsCondition = (
  condition: Condition<'DAY_COUNT'>,
  { priorDayCount }: FareContext,
) => evaluateBoundsCondition(priorDayCount, condition, 'DayCount', 'priorDayCount')

export const evaluateCumulativeFareBoundsCondition = (
  condition: Condition<'CUMULATIVE_FARE'>,
  { priorFareSum }: FareContext,
) => evaluateBoundsCondition(priorFareSum, condition, 'CumulativeFare', 'priorFareSum')

/**
 * A known false fails without a warning; an undefined one fails with it.
 */
export const evaluateHasFarePassCondition = (
  _: Condition<'HAS_FARE_PASS'>,
  { hasFarePass }: FareContext,
) => evaluateFact(hasFarePass, 'HasFarePass', 'hasFarePass', Boolean)

export const evaluateHasPromoCondition = (_: Condition<'HAS_PROMO'>, { hasPromo }: FareContext) =>
  evaluateFact(hasPromo, 'HasPromo', 'hasPromo', Boolean)

export const evaluateMultimodalCondition = (
  _: Condition<'MULTIMODAL'>,
  { isMultimodal }: FareContext,
) => evaluateFact(isMultimodal, 'Multimodal', 'isMultimodal', Boolean)

/**
 * An empty list of ids matches no service.
 */
export const evaluateServicesCondition = (
  { ids }: Condition<'SERVICES'>,
  { serviceId }: FareContext,
) => evaluateFact(serviceId, 'Services', 'serviceId', (id) => ids.includes(id))
