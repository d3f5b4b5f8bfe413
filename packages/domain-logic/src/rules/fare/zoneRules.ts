/*
 * Blocks trips by their pickup and drop-off zones. Both entry points rest on the same check:
 * applyZoneRule marks the riders, while checkZoneRules names the first blocking rule without
 * touching riders.
 */
import type { FareContext, RiderFare } from './fareContext'
import { block, goOnWith, type Rule, type RuleApplicationResult } from './ruleEffects'
import { V2RouteMatching } from './V2RouteMatching'
import { RuleType } from '../../fareRule'
import type { RuleDefinition } from '../../fareRuleDefinition'

type ZoneRule = Rule<typeof RuleType.ZoneTravel> | Rule<typeof RuleType.HubSpoke>

export function applyZoneRule(
  rule: ZoneRule,
  riders: RiderFare[],
  context: FareContext,
): RuleApplicationResult {
  // All riders are blocked but the calculation goes on, so a later rule may still free them.
  return goOnWith(isBlockedByZones(rule, context) ? riders.map(block) : riders)
}

/** A trip whose zones are unknown is not allowed anywhere. */
function isBlockedByZones(rule: ZoneRule, { pickupZoneId, dropoffZoneId }: FareContext): boolean {
  if (!pickupZoneId || !dropoffZoneId) return true
  const isOnRoute = rule.routes?.some((route) =>
    V2RouteMatching.routeMatches(route, pickupZoneId, dropoffZoneId),
  )
  // Without `deny` a trip off the listed routes is blocked, with it a trip on them. If `routes` is
  // undefined, neither comparison holds and the trip passes.
  if (rule.type === RuleType.ZoneTravel) return isOnRoute === Boolean(rule.deny)

  const touchesHub = [pickupZoneId, dropoffZoneId].some((id) => rule.hubZoneIds.includes(id))
  // Routes count here only if the list has entries; touching a hub is required in either case.
  return !touchesHub || (Boolean(rule.routes?.length) && isOnRoute === Boolean(rule.denyRoutes))
}

/** The kind of the first rule that blocks the trip for its zones. */
export function checkZoneRules(
  rules: readonly RuleDefinition[],
  context: FareContext,
): RuleType | undefined {
  return rules.find(
    (rule) =>
      (rule.type === RuleType.ZoneTravel || rule.type === RuleType.HubSpoke) &&
      isBlockedByZones(rule, context),
  )?.type
}
