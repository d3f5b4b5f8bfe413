import { applyDependantsRule } from './dependantsRule'
import type { FareContext, RiderFare } from './fareContext'
import { applyFreeRidersRule } from './freeRidersRule'
import {
  block,
  changeRiders,
  lowerFare,
  sortByFare,
  type Rule,
  type RuleEffect,
} from './ruleEffects'
import { checkZoneRules, isBlockedByZones } from './zoneRules'
import { RoundingStrategy, RuleType } from '../../fareRule'
import type { RuleDefinition } from '../../fareRuleDefinition'

export type RuleApplicationResult = {
  riders: RiderFare[]
  /** Present when the rule stops the calculation. */
  blockedByRuleType?: RuleType
  warnings: string[]
}

export const V2RuleApplicator = { applyRule, checkZoneRules, requirePriorDayCount }

function applyRule(
  rule: RuleDefinition,
  riders: RiderFare[],
  context: FareContext,
): RuleApplicationResult {
  const effect = runRule(rule, riders, context)
  const { warnings = [], stops } = effect
  return { riders: effect.riders, warnings, ...(stops && { blockedByRuleType: rule.type }) }
}

function runRule(rule: RuleDefinition, riders: RiderFare[], context: FareContext): RuleEffect {
  switch (rule.type) {
    case RuleType.FreeRiders:
      return { riders: applyFreeRidersRule(rule, riders, context) }
    case RuleType.ChargeFirstNRiders:
      return { riders: applyChargeFirstNRule(rule, riders) }
    case RuleType.Dependants:
      return applyDependantsRule(rule, riders)
    case RuleType.ZoneTravel:
    case RuleType.HubSpoke:
      return { riders: isBlockedByZones(rule, context) ? riders.map(block) : riders }
    case RuleType.ChargedCountDiscount:
      return { riders: applyChargedCountDiscountRule(rule, riders) }
    case RuleType.RiderTypeCountDiscount:
      return { riders: applyRiderTypeCountDiscountRule(rule, riders) }
    case RuleType.DayCountConstraint:
      return { riders: requirePriorDayCount(context) >= rule.max ? riders.map(block) : riders }
    case RuleType.RiderTypeConstraint:
      return { riders, stops: breaksRiderTypeConstraint(rule, riders) }
    case RuleType.AccessibilityFeatures:
      return { riders, stops: lacksAccessibilityFeature(rule, riders, context) }
    case RuleType.FareRounding:
      return { riders: applyFareRoundingRule(rule, riders) }
    case RuleType.External:
      return { riders, warnings: ['External rule not evaluated in pure calculator'] }
  }
}

function applyChargeFirstNRule(
  rule: Rule<typeof RuleType.ChargeFirstNRiders>,
  riders: RiderFare[],
): RiderFare[] {
  const eligible = rule.riderTypes ? ofTypes(riders, rule.riderTypes) : riders
  const ordered = rule.sortByFare ? sortByFare(eligible, rule.sortByFare) : eligible
  return changeRiders(riders, ordered.slice(rule.numRidersToCharge), (rider) => ({
    ...rider,
    finalCents: rule.remainingRiderFare ?? 0,
  }))
}

function applyChargedCountDiscountRule(
  rule: Rule<typeof RuleType.ChargedCountDiscount>,
  riders: RiderFare[],
): RiderFare[] {
  const charged = riders.filter(({ finalCents }) => finalCents > 0)
  if (ofTypes(charged, rule.countRiderTypes).length < rule.minChargedCount) return riders
  return changeRiders(riders, charged, (rider) =>
    lowerFare(rider, rule.discounts[rider.riderType] ?? 0),
  )
}

/** A discount counts towards the cap also when it falls to a rider who pays nothing. */
function applyRiderTypeCountDiscountRule(
  rule: Rule<typeof RuleType.RiderTypeCountDiscount>,
  riders: RiderFare[],
): RiderFare[] {
  const { countRiders, discountRiders = countRiders, discounts } = rule
  const count = ofTypes(riders, countRiders).length
  if (count < rule.minCountForDiscount) return riders
  const cap = rule.maxDiscountedPerCountedRider
    ? count * rule.maxDiscountedPerCountedRider
    : undefined
  const discounted = ofTypes(riders, discountRiders)
    .filter(({ riderType }) => discounts[riderType] !== undefined)
    .slice(0, cap)
  return changeRiders(riders, discounted, (rider) =>
    lowerFare(rider, discounts[rider.riderType] ?? 0),
  )
}

function requirePriorDayCount({ priorDayCount }: FareContext): number {
  if (priorDayCount === undefined) {
    throw new Error(
      'priorDayCount must be provided in the context whenever a DayCountConstraint rule exists',
    )
  }
  return priorDayCount
}

/** The bounds hold for every listed type by itself, or for all riders when no type is listed. */
function breaksRiderTypeConstraint(
  { riderTypes, minCount = 0, maxCount = Infinity }: Rule<typeof RuleType.RiderTypeConstraint>,
  riders: RiderFare[],
): boolean {
  const counts = riderTypes?.map((type) => ofTypes(riders, [type]).length) ?? [riders.length]
  return counts.some((count) => count < minCount || count > maxCount)
}

function lacksAccessibilityFeature(
  { requiredFeatures }: Rule<typeof RuleType.AccessibilityFeatures>,
  riders: RiderFare[],
  { accessibilityFeatures = [] }: FareContext,
): boolean {
  return riders
    .flatMap(({ riderType }) => requiredFeatures[riderType] ?? [])
    .some((feature) => !accessibilityFeatures.includes(feature))
}

function applyFareRoundingRule(
  { strategy }: Rule<typeof RuleType.FareRounding>,
  riders: RiderFare[],
): RiderFare[] {
  if (strategy !== RoundingStrategy.NearestHundred) {
    throw new Error(`Unsupported rounding strategy: ${String(strategy)}`)
  }
  return riders.map((rider) => ({
    ...rider,
    finalCents: Math.round(rider.finalCents / 100) * 100,
  }))
}

function ofTypes(riders: readonly RiderFare[], types: readonly string[]): RiderFare[] {
  return riders.filter(({ riderType }) => types.includes(riderType))
}
