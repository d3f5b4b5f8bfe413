/*
 * Decides which dependants ride free, which are charged and when the rule stops the calculation.
 * Riders are sorted into dependants and chaperones, a headcount limit may block the dependants,
 * and what remains goes to one of the freeing helpers. These pass positions in the rider list, so
 * that list must keep its order between finding the positions and using them.
 */
import type { RiderFare } from './fareContext'
import {
  block,
  changeRiders,
  goOnWith,
  makeFree,
  sortByFare,
  stopWith,
  type Rule,
  type RuleApplicationResult,
} from './ruleEffects'
import { DependantOnlyBehavior, type RuleType } from '../../fareRule'

type DependantsRule = Rule<typeof RuleType.Dependants>

/**
 * Dependants ride free with those who pay for them. When a type stands on both sides (youths who
 * may travel together), its riders are dependants who need no other company.
 */
export function applyDependantsRule(
  rule: DependantsRule,
  riders: RiderFare[],
): RuleApplicationResult {
  const isDependant = (rider: RiderFare) => rule.dependantTypes.includes(rider.riderType)
  const isCompanion = (rider: RiderFare) => rule.nonDependantTypes.includes(rider.riderType)

  const dependants = riders.filter(isDependant)
  if (dependants.length === 0) return goOnWith(riders)
  if (!riders.some(isCompanion)) return settleDependantsAlone(rule, riders, dependants)

  // A rider whose type stands on both sides counts as a dependant here and adds nothing to the
  // limit below.
  const chaperones = riders.filter((rider) => isCompanion(rider) && !isDependant(rider))
  const perChaperone = rule.maxDependantsPerNonDependant
  // A limit of 0 or none skips this check. With 2 chaperones and a limit of 2, a fifth dependant
  // blocks all five.
  if (perChaperone && dependants.length > chaperones.length * perChaperone) {
    return stopWith(changeRiders(riders, dependants, block), rule)
  }
  const positions = riders.flatMap((rider, position) => (isDependant(rider) ? position : []))
  return goOnWith(freeDependants(rule, riders, positions, chaperones))
}

function settleDependantsAlone(
  rule: DependantsRule,
  riders: RiderFare[],
  dependants: RiderFare[],
): RuleApplicationResult {
  switch (rule.dependantOnlyBehavior) {
    case DependantOnlyBehavior.Forbidden:
      return stopWith(changeRiders(riders, dependants, block), rule)
    case DependantOnlyBehavior.AlwaysFree:
      return goOnWith(changeRiders(riders, dependants, makeFree))
    default:
      return goOnWith(riders)
  }
}

function freeDependants(
  rule: DependantsRule,
  riders: RiderFare[],
  positions: readonly number[],
  chaperones: RiderFare[],
): RiderFare[] {
  const isSelfChaperoning = rule.dependantTypes.some((type) =>
    rule.nonDependantTypes.includes(type),
  )
  if (isSelfChaperoning && chaperones.length === 0) {
    return applySelfChaperoneFreeRiders(rule, riders, positions)
  }
  // Riders whose fare an earlier rule brought to 0 bring nobody along when free companions are
  // excluded.
  const payers = rule.excludeFreeNonDependants ? chaperones.filter(pays) : chaperones
  if (payers.length === 0) return riders
  // Without a set number the count is infinite, and the slice in freeRidersAtIndices then takes
  // every dependant.
  const count = payers.length * (rule.freeDependantPerNonDependant ?? Infinity)
  return freeRidersAtIndices(riders, positions, count, !isSelfChaperoning)
}

/** Each rider who pays takes the allowed number along; the cheapest fares are the ones paid. */
export function applySelfChaperoneFreeRiders(
  { freeDependantPerNonDependant = 0 }: DependantsRule,
  riders: RiderFare[],
  positions: readonly number[],
): RiderFare[] {
  const charged = positions.filter((position) => pays(riders[position]!))
  // With 5 charged riders and 1 free for each payer, ceil(5 / 2) = 3 pay and the 2 highest fares
  // are dropped.
  const payerCount = Math.ceil(charged.length / (1 + freeDependantPerNonDependant))
  return freeRidersAtIndices(riders, charged, charged.length - payerCount, true)
}

/** Frees as many of the riders at the positions: the first ones, or those with the highest fares. */
export function freeRidersAtIndices(
  riders: RiderFare[],
  positions: readonly number[],
  count: number,
  isByFare: boolean,
): RiderFare[] {
  const candidates = positions.map((position) => riders[position]!)
  const ordered = isByFare ? sortByFare(candidates, 'descending') : candidates
  // A negative count would make slice count from the end, hence the floor of 0. The `blocked` mark
  // stays as it was, unlike with makeFree.
  return changeRiders(riders, ordered.slice(0, Math.max(0, count)), (rider) => ({
    ...rider,
    finalCents: 0,
  }))
}

const pays = ({ finalCents }: RiderFare) => finalCents > 0
