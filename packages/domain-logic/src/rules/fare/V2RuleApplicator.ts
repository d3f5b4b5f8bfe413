/*
 * Applies one rule at a time to the list of rider fares and reports whether the run may go on. The
 * dispatcher picks an operation by rule type; those for free riders, dependants and zones are
 * imported, the others stand below. An operation hands back a list of fares either to go on with
 * or to stop with, and stopping names the rule that blocked the trip. No state is kept between
 * calls, so rules affect one another only through the fares they pass along.
 */
import {
  applyDependantsRule,
  applySelfChaperoneFreeRiders,
  freeRidersAtIndices,
} from './dependantsRule'
import type { FareContext, RiderFare } from './fareContext'
import {
  applyFreeRidersRule,
  buildAnnualDateTime,
  isWithinAnnualDateTimePeriods,
  isWithinTimePeriods,
} from './freeRidersRule'
import {
  block,
  changeRiders,
  goOnWith,
  lowerFare,
  sortByFare,
  stopWith,
  type Rule,
  type RuleApplicationResult,
} from './ruleEffects'
import { applyZoneRule, checkZoneRules } from './zoneRules'
import { RoundingStrategy, RuleType } from '../../fareRule'
import type { RuleDefinition } from '../../fareRuleDefinition'
import type { RiderType } from '../../rider'

/** Applies rules to the riders' fares, one operation for each kind of them. */
export const V2RuleApplicator = {
  applyRule,
  applyFreeRidersRule,
  applyChargeFirstNRule,
  applyDependantsRule,
  applyZoneTravelRule: applyZoneRule,
  applyHubSpokeRule: applyZoneRule,
  applyChargedCountDiscountRule,
  applyRiderTypeCountDiscountRule,
  applyDayCountConstraintRule,
  applyRiderTypeConstraintRule,
  applyFareRoundingRule,
  applyAccessibilityFeaturesRule,
  checkZoneRules,
  freeRidersAtIndices,
  applySelfChaperoneFreeRiders,
  isWithinTimePeriods,
  isWithinAnnualDateTimePeriods,
  buildAnnualDateTime,
  requirePriorDayCount,
}

function applyRule(
  rule: RuleDefinition,
  riders: RiderFare[],
  context: FareContext,
): RuleApplicationResult {
  // The cases return directly and there is no default, so a new rule type needs a case of its own
  // here.
  switch (rule.type) {
    case RuleType.FreeRiders:
      return applyFreeRidersRule(rule, riders, context)
    case RuleType.ChargeFirstNRiders:
      return applyChargeFirstNRule(rule, riders)
    case RuleType.Dependants:
      return applyDependantsRule(rule, riders)
    case RuleType.ZoneTravel:
    case RuleType.HubSpoke:
      return applyZoneRule(rule, riders, context)
    case RuleType.ChargedCountDiscount:
      return applyChargedCountDiscountRule(rule, riders)
    case RuleType.RiderTypeCountDiscount:
      return applyRiderTypeCountDiscountRule(rule, riders)
    case RuleType.DayCountConstraint:
      return applyDayCountConstraintRule(rule, riders, context)
    case RuleType.RiderTypeConstraint:
      return applyRiderTypeConstraintRule(rule, riders)
    case RuleType.AccessibilityFeatures:
      return applyAccessibilityFeaturesRule(rule, riders, context)
    case RuleType.FareRounding:
      return applyFareRoundingRule(rule, riders)
    case RuleType.External:
      return { riders, warnings: ['External rule not evaluated in pure calculator'] }
  }
}

/**
 * Eligible riders beyond the first numRidersToCharge get the remaining fare, or 0 when none is
 * set. Riders of other types keep theirs and don't use up a place.
 */
function applyChargeFirstNRule(
  rule: Rule<typeof RuleType.ChargeFirstNRiders>,
  riders: RiderFare[],
): RuleApplicationResult {
  const eligible = rule.riderTypes ? ofTypes(riders, rule.riderTypes) : riders
  // The order decides who pays. For fares of 100, 300 and 200 with two to charge, descending order
  // leaves the 300 and 200 and changes the 100; without sorting, the 200 would be changed.
  const ordered = rule.sortByFare ? sortByFare(eligible, rule.sortByFare) : eligible
  // The new fare replaces the old one whatever it was, and the spread keeps the base fare and the
  // blocked flag.
  const remaining = changeRiders(riders, ordered.slice(rule.numRidersToCharge), (rider) => ({
    ...rider,
    finalCents: rule.remainingRiderFare ?? 0,
  }))
  return goOnWith(remaining)
}

function applyChargedCountDiscountRule(
  rule: Rule<typeof RuleType.ChargedCountDiscount>,
  riders: RiderFare[],
): RuleApplicationResult {
  // Riders already down to 0 neither count towards the minimum nor receive a discount, so an
  // earlier rule that frees an adult can bring the count below it.
  const charged = riders.filter(({ finalCents }) => finalCents > 0)
  if (ofTypes(charged, rule.countRiderTypes).length < rule.minChargedCount) return goOnWith(riders)
  return goOnWith(discount(rule, riders, charged))
}

/** A discount counts towards the cap also when it falls to a rider who pays nothing. */
function applyRiderTypeCountDiscountRule(
  rule: Rule<typeof RuleType.RiderTypeCountDiscount>,
  riders: RiderFare[],
): RuleApplicationResult {
  // Without a list of its own, the discount goes to the same types that are counted.
  const { countRiders, discountRiders = countRiders, discounts } = rule
  const count = ofTypes(riders, countRiders).length
  if (count < rule.minCountForDiscount) return goOnWith(riders)
  // One counted adult and a maximum of 1 give a cap of 1, so of two children only the first gets
  // the discount. An undefined cap lets the slice below take everyone.
  const cap = rule.maxDiscountedPerCountedRider
    ? count * rule.maxDiscountedPerCountedRider
    : undefined
  // Riders whose type has no discount are dropped before the cut, so they don't use up the cap.
  const discounted = ofTypes(riders, discountRiders)
    .filter(({ riderType }) => discounts[riderType] !== undefined)
    .slice(0, cap)
  return goOnWith(discount(rule, riders, discounted))
}

function discount(
  { discounts }: { discounts: Partial<Record<RiderType, number>> },
  riders: RiderFare[],
  chosen: RiderFare[],
): RiderFare[] {
  // The amount is looked up by the rider's own type, and a type without an entry loses nothing.
  return changeRiders(riders, chosen, (rider) => lowerFare(rider, discounts[rider.riderType] ?? 0))
}

function applyDayCountConstraintRule(
  { max }: Rule<typeof RuleType.DayCountConstraint>,
  riders: RiderFare[],
  context: FareContext,
): RuleApplicationResult {
  // With a max of 3, two earlier days pass and three block, as the trip itself adds a day. The
  // riders are blocked but the run goes on, so later rules still see them.
  return goOnWith(requirePriorDayCount(context) >= max ? riders.map(block) : riders)
}

/**
 * Throws rather than assuming 0, since a guess would let a trip past the limit.
 */
function requirePriorDayCount({ priorDayCount }: FareContext): number {
  if (priorDayCount === undefined) {
    throw new Error(
      'priorDayCount must be provided in the context whenever a DayCountConstraint rule exists',
    )
  }
  return priorDayCount
}

/** The bounds hold for every listed type by itself, or for all riders when no type is listed. */
function applyRiderTypeConstraintRule(
  rule: Rule<typeof RuleType.RiderTypeConstraint>,
  riders: RiderFare[],
): RuleApplicationResult {
  // A bound that isn't given defaults to one that no count can break.
  const { riderTypes, minCount = 0, maxCount = Infinity } = rule
  // For adult and senior with a minimum of 1, a lone adult gives the counts 1 and 0, and the 0
  // breaks the rule. An empty list gives no counts and so breaks nothing.
  const counts = riderTypes?.map((type) => ofTypes(riders, [type]).length) ?? [riders.length]
  const isBroken = counts.some((count) => count < minCount || count > maxCount)
  return isBroken ? stopWith(riders, rule) : goOnWith(riders)
}

function applyAccessibilityFeaturesRule(
  rule: Rule<typeof RuleType.AccessibilityFeatures>,
  riders: RiderFare[],
  { accessibilityFeatures = [] }: FareContext,
): RuleApplicationResult {
  // Only types present in the party bring in their requirements, and a type without an entry needs
  // nothing. A single missing feature stops the whole trip.
  const isMissing = riders
    .flatMap(({ riderType }) => rule.requiredFeatures[riderType] ?? [])
    .some((feature) => !accessibilityFeatures.includes(feature))
  return isMissing ? stopWith(riders, rule) : goOnWith(riders)
}

function applyFareRoundingRule(
  { strategy }: Rule<typeof RuleType.FareRounding>,
  riders: RiderFare[],
): RuleApplicationResult {
  // An unknown strategy throws, so fares don't pass through unrounded without notice.
  if (strategy !== RoundingStrategy.NearestHundred) {
    throw new Error(`Unsupported rounding strategy: ${String(strategy)}`)
  }
  // Halves go up: 149 becomes 100, 150 becomes 200, and anything below 50 drops to 0.
  const round = (cents: number) => Math.round(cents / 100) * 100
  return goOnWith(riders.map((rider) => ({ ...rider, finalCents: round(rider.finalCents) })))
}

/**
 * Keeps the order of the riders, which the cuts to the first few above rely on.
 */
function ofTypes(riders: readonly RiderFare[], types: readonly string[]): RiderFare[] {
  return riders.filter(({ riderType }) => types.includes(riderType))
}
