/*
 * Prices a trip by taking the first fare whose conditions hold, turning it into one fare per rider
 * and passing that list through the rules in their given order. Each rule works on what the rules
 * before it left, so their order affects the result. When no fare fits, riders start out blocked
 * at 0 and a rule may still lift that. One blocked rider blocks the whole trip. Warnings from
 * conditions and rules gather in a single list for the run.
 */
import {
  expandRiders,
  type ExpandedRider,
  type FareCalculationSettings,
  type FareContext,
  type RiderFare,
} from './fareContext'
import * as riderFares from './riderFares'
import { V2ConditionEvaluator } from './V2ConditionEvaluator'
import { V2RuleApplicator } from './V2RuleApplicator'
import type { ConditionDefinition } from '../../fareCondition'
import { RuleType } from '../../fareRule'
import type { FareRuleV2Data } from '../../fareRuleData'

export type FareCalculationResult = {
  riders: RiderFare[]
  /** 0 whenever the trip is blocked. */
  totalCents: number
  blocked: boolean
  /**
   * Left out when the trip is blocked merely because no fare fitted; error is set in that case.
   */
  blockedByRuleType?: RuleType
  error?: string
  /** Names the conditions and rules that were left unevaluated for want of a fact. */
  warnings: string[]
}

export const V2FareCalculator = {
  ...riderFares,

  /** Prices a trip for all its riders: by the first fare that fits, then rule by rule. */
  calculate(
    { fares, rules }: FareRuleV2Data,
    settings: FareCalculationSettings,
    context: FareContext,
  ): FareCalculationResult {
    const expandedRiders = expandRiders(context.riders)
    const warnings: string[] = []
    // Adds to the shared warnings on every call, so testing the same fare or rule twice would
    // repeat them.
    const holds = ({ conditions = [] }: { conditions?: ConditionDefinition[] }) => {
      const outcome = V2ConditionEvaluator.evaluateConditions(
        conditions,
        context,
        expandedRiders,
        settings,
      )
      warnings.push(...outcome.warnings)
      return outcome.result
    }
    const answer = (
      riders: RiderFare[],
      blockedByRuleType?: RuleType,
      blocked = riders.some(isBlocked),
    ): FareCalculationResult => ({
      riders,
      totalCents: blocked ? 0 : riders.reduce((sum, { finalCents }) => sum + finalCents, 0),
      blocked,
      ...(blocked && blockedByRuleType && { blockedByRuleType }),
      warnings,
    })

    if (expandedRiders.length === 0) {
      // An empty list has no blocked rider to go by, so the block is passed on explicitly.
      const blockingType = V2RuleApplicator.checkZoneRules(rules.filter(holds), context)
      return answer([], blockingType, blockingType !== undefined)
    }

    // The search ends at the first match, so the order of fares is their priority.
    const fare = fares.find(holds)
    let riders = fare
      ? riderFares.calculatePerRiderFares(fare, expandedRiders, context, settings)
      : expandedRiders.map(buildUnpricedFare)

    // Checked ahead of the loop, so a missing count throws even when the rule's own conditions
    // don't hold.
    if (rules.some(({ type }) => type === RuleType.DayCountConstraint)) {
      V2RuleApplicator.requirePriorDayCount(context)
    }
    let blockingType: RuleType | undefined
    for (const rule of rules) {
      if (!holds(rule)) continue
      const wasBlocked = riders.some(isBlocked)
      const outcome = V2RuleApplicator.applyRule(rule, riders, context)
      riders = outcome.riders
      warnings.push(...outcome.warnings)
      // A rule that names itself as blocking ends the run, and later rules are not applied.
      if (outcome.blockedByRuleType) return answer(riders, rule.type, true)
      // Remembers the rule that turned an open trip into a blocked one; a rule that meets an
      // already blocked trip isn't held responsible.
      if (!wasBlocked && riders.some(isBlocked)) blockingType = rule.type
    }
    return fare || !riders.some(isBlocked)
      ? answer(riders, blockingType)
      : { ...answer(riders), error: 'Fare could not be calculated' }
  },
}

const isBlocked = ({ blocked }: RiderFare) => blocked

/** No fare fits, so the rider can't travel unless a rule makes the ride free. */
const buildUnpricedFare = ({ type, index }: ExpandedRider): RiderFare => ({
  riderType: type,
  index,
  baseCents: 0,
  finalCents: 0,
  blocked: true,
})
