import {
  convertToUnit,
  evaluateCalendarDateCondition,
  evaluateDistanceCondition,
  evaluateRiderCompositionCondition,
  evaluateRiderCountCondition,
  evaluateTimeCondition,
  evaluateWithinZoneTravelCondition,
  evaluateZoneRouteCondition,
  isIn,
  isWithin,
  type Condition,
} from './conditions'
import type { ExpandedRider, FareCalculationSettings, FareContext } from './fareContext'
import type { ConditionDefinition } from '../../fareCondition'
import { ConditionType } from '../../fareRule'

/** Warnings name the conditions that were left unevaluated for want of a fact. */
export type ConditionResult = { result: boolean; warnings: string[] }

export const V2ConditionEvaluator = { evaluateConditions, evaluateCondition, convertToUnit }

/** All must hold; the conditions after the first that doesn't are not looked at. */
function evaluateConditions(
  conditions: readonly ConditionDefinition[],
  context: FareContext,
  riders: readonly ExpandedRider[],
  settings: FareCalculationSettings,
): ConditionResult {
  const warnings: string[] = []
  for (const condition of conditions) {
    const outcome = evaluateCondition(condition, context, riders, settings)
    warnings.push(...outcome.warnings)
    if (outcome.result === Boolean(condition.negate)) return { result: false, warnings }
  }
  return { result: true, warnings }
}

/** Leaves `negate` to the list in which the condition stands. */
function evaluateCondition(
  condition: ConditionDefinition,
  context: FareContext,
  riders: readonly ExpandedRider[],
  settings: FareCalculationSettings,
): ConditionResult {
  const withFact = <Name extends keyof FareContext>(
    label: string,
    name: Name,
    test: (fact: NonNullable<FareContext[Name]>) => boolean,
  ): ConditionResult => {
    const fact = context[name]
    return fact == null
      ? { result: false, warnings: [`${label} condition not evaluated (no ${name})`] }
      : { result: test(fact), warnings: [] }
  }
  const plain = (result: boolean) => ({ result, warnings: [] })

  switch (condition.type) {
    case ConditionType.Or:
      return evaluateOrCondition(condition, context, riders, settings)
    case ConditionType.RideCount:
      return withFact('RideCount', 'priorRideCount', isWithin(condition))
    case ConditionType.DayCount:
      return withFact('DayCount', 'priorDayCount', isWithin(condition))
    case ConditionType.CumulativeFare:
      return withFact('CumulativeFare', 'priorFareSum', isWithin(condition))
    case ConditionType.HasFarePass:
      return withFact('HasFarePass', 'hasFarePass', Boolean)
    case ConditionType.HasPromo:
      return withFact('HasPromo', 'hasPromo', Boolean)
    case ConditionType.Multimodal:
      return withFact('Multimodal', 'isMultimodal', Boolean)
    case ConditionType.Services:
      return withFact('Services', 'serviceId', (id) => condition.ids.includes(id))
    case ConditionType.Time:
      return plain(evaluateTimeCondition(condition, context))
    case ConditionType.CalendarDate:
      return plain(evaluateCalendarDateCondition(condition, context))
    case ConditionType.PaymentMethod:
      return plain(isIn(condition.ids, context.paymentMethodId))
    case ConditionType.CustomField:
      return plain(isIn(condition.oneOf, context.customFields?.[condition.key]))
    case ConditionType.Distance:
      return plain(evaluateDistanceCondition(condition, context, settings))
    case ConditionType.ZoneRoute:
      return plain(evaluateZoneRouteCondition(condition, context))
    case ConditionType.WithinZoneTravel:
      return plain(evaluateWithinZoneTravelCondition(condition, context))
    case ConditionType.RiderCount:
      return plain(evaluateRiderCountCondition(condition, riders))
    case ConditionType.RiderComposition:
      return plain(evaluateRiderCompositionCondition(condition, riders))
  }
}

function evaluateOrCondition(
  { conditions }: Condition<'OR'>,
  context: FareContext,
  riders: readonly ExpandedRider[],
  settings: FareCalculationSettings,
): ConditionResult {
  const warnings: string[] = []
  const result = conditions.some((condition) => {
    const outcome = evaluateConditions([condition], context, riders, settings)
    warnings.push(...outcome.warnings)
    return outcome.result
  })
  return { result, warnings }
}
