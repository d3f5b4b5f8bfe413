/*
 * Decides whether a trip meets a list of conditions by passing each one to the check for its type.
 * Fact checks return a result with warnings, while the plain checks return a boolean that is
 * wrapped into the same form. Lists, single conditions and OR groups call one another, so groups
 * can be nested. Negation is applied in the list and nowhere else, which keeps it from being
 * applied twice. Warnings are gathered from the conditions actually looked at, whether they hold
 * or not.
 */
import * as checks from './conditions'
import * as facts from './factConditions'
import type { ExpandedRider, FareCalculationSettings, FareContext } from './fareContext'
import type { ConditionDefinition } from '../../fareCondition'
import { ConditionType } from '../../fareRule'

type ConditionResult = facts.ConditionResult

/** Tells whether a trip meets conditions, one operation for each kind of them. */
export const V2ConditionEvaluator = {
  ...checks,
  ...facts,
  evaluateConditions,
  evaluateCondition,
  evaluateOrCondition,
}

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
    // Comes before the return below, so the warnings of the condition that fails are kept as well.
    warnings.push(...outcome.warnings)
    // Fails when a plain condition is false or a negated one is true. `Boolean` is needed because
    // an absent `negate` is undefined, which would never equal false.
    if (outcome.result === Boolean(condition.negate)) return { result: false, warnings }
  }
  // An empty list holds.
  return { result: true, warnings }
}

/** Leaves `negate` to the list in which the condition stands. */
function evaluateCondition(
  condition: ConditionDefinition,
  context: FareContext,
  riders: readonly ExpandedRider[],
  settings: FareCalculationSettings,
): ConditionResult {
  const plain = (result: boolean) => ({ result, warnings: [] })

  // There is no default: under strict checks, a condition type added without a case leaves a path
  // with no return, which the compiler rejects.
  switch (condition.type) {
    case ConditionType.Or:
      return evaluateOrCondition(condition, context, riders, settings)
    case ConditionType.RideCount:
      return facts.evaluateRideCountBoundsCondition(condition, context)
    case ConditionType.DayCount:
      return facts.evaluateDayCountBoundsCondition(condition, context)
    case ConditionType.CumulativeFare:
      return facts.evaluateCumulativeFareBoundsCondition(condition, context)
    case ConditionType.HasFarePass:
      return facts.evaluateHasFarePassCondition(condition, context)
    case ConditionType.HasPromo:
      return facts.evaluateHasPromoCondition(condition, context)
    case ConditionType.Multimodal:
      return facts.evaluateMultimodalCondition(condition, context)
    case ConditionType.Services:
      return facts.evaluateServicesCondition(condition, context)
    case ConditionType.Time:
      return plain(checks.evaluateTimeCondition(condition, context))
    case ConditionType.CalendarDate:
      return plain(checks.evaluateCalendarDateCondition(condition, context))
    case ConditionType.PaymentMethod:
      return plain(checks.evaluatePaymentMethodCondition(condition, context))
    case ConditionType.CustomField:
      return plain(checks.evaluateCustomFieldCondition(condition, context))
    // Besides the OR group, which hands the settings on, distance is the one kind that reads them.
    case ConditionType.Distance:
      return plain(checks.evaluateDistanceCondition(condition, context, settings))
    case ConditionType.ZoneRoute:
      return plain(checks.evaluateZoneRouteCondition(condition, context))
    case ConditionType.WithinZoneTravel:
      return plain(checks.evaluateWithinZoneTravelCondition(condition, context))
    // This check and the next judge the riders passed in and not the context, so the answer
    // depends on which riders the caller chose.
    case ConditionType.RiderCount:
      return plain(checks.evaluateRiderCountCondition(condition, riders))
    case ConditionType.RiderComposition:
      return plain(checks.evaluateRiderCompositionCondition(condition, riders))
  }
}

/**
 * One condition that holds is enough. An empty group doesn't hold, unlike an empty list in
 * `evaluateConditions`. A negated group holds when none of its conditions do.
 */
function evaluateOrCondition(
  { conditions }: checks.Condition<'OR'>,
  context: FareContext,
  riders: readonly ExpandedRider[],
  settings: FareCalculationSettings,
): ConditionResult {
  const warnings: string[] = []
  // `some` stops at the first condition that holds, so the ones after it add no warnings.
  const result = conditions.some((condition) => {
    // Goes through a list of one so that the condition's own `negate` is applied;
    // `evaluateCondition` would ignore it. A negated time condition whose check gives false thus
    // comes back as true.
    const outcome = evaluateConditions([condition], context, riders, settings)
    warnings.push(...outcome.warnings)
    return outcome.result
  })
  return { result, warnings }
}
