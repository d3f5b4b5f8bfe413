import type { RiderFare } from './fareContext'
import {
  block,
  changeRiders,
  makeFree,
  sortByFare,
  type Rule,
  type RuleEffect,
} from './ruleEffects'
import { DependantOnlyBehavior, type RuleType } from '../../fareRule'

type DependantsRule = Rule<typeof RuleType.Dependants>

/**
 * Dependants ride free with those who pay for them. When a type stands on both sides (youths who
 * may travel together), its riders are dependants who need no other company.
 */
export function applyDependantsRule(rule: DependantsRule, riders: RiderFare[]): RuleEffect {
  const isDependant = (rider: RiderFare) => rule.dependantTypes.includes(rider.riderType)
  const isCompanion = (rider: RiderFare) => rule.nonDependantTypes.includes(rider.riderType)

  const dependants = riders.filter(isDependant)
  if (dependants.length === 0) return { riders }
  if (!riders.some(isCompanion)) return settleDependantsAlone(rule, riders, dependants)

  const chaperones = riders.filter((rider) => isCompanion(rider) && !isDependant(rider))
  const perChaperone = rule.maxDependantsPerNonDependant
  if (perChaperone && dependants.length > chaperones.length * perChaperone) {
    return { riders: changeRiders(riders, dependants, block), stops: true }
  }
  return { riders: changeRiders(riders, chooseFree(rule, dependants, chaperones), waiveFare) }
}

function settleDependantsAlone(
  { dependantOnlyBehavior }: DependantsRule,
  riders: RiderFare[],
  dependants: RiderFare[],
): RuleEffect {
  switch (dependantOnlyBehavior) {
    case DependantOnlyBehavior.Forbidden:
      return { riders: changeRiders(riders, dependants, block), stops: true }
    case DependantOnlyBehavior.AlwaysFree:
      return { riders: changeRiders(riders, dependants, makeFree) }
    default:
      return { riders }
  }
}

function chooseFree(
  rule: DependantsRule,
  dependants: RiderFare[],
  chaperones: RiderFare[],
): RiderFare[] {
  const isSelfChaperoning = rule.dependantTypes.some((type) =>
    rule.nonDependantTypes.includes(type),
  )
  if (isSelfChaperoning && chaperones.length === 0) return chooseFreeAmongPeers(rule, dependants)

  const payers = rule.excludeFreeNonDependants ? chaperones.filter(pays) : chaperones
  if (payers.length === 0) return []
  const freeCount = payers.length * (rule.freeDependantPerNonDependant ?? Infinity)
  const candidates = isSelfChaperoning ? dependants : sortByFare(dependants, 'descending')
  return candidates.slice(0, freeCount)
}

/** Each rider who pays takes the allowed number along; the cheapest fares are the ones paid. */
function chooseFreeAmongPeers(
  { freeDependantPerNonDependant = 0 }: DependantsRule,
  dependants: RiderFare[],
): RiderFare[] {
  const charged = dependants.filter(pays)
  const payerCount = Math.ceil(charged.length / (1 + freeDependantPerNonDependant))
  return sortByFare(charged, 'descending').slice(0, charged.length - payerCount)
}

const pays = ({ finalCents }: RiderFare) => finalCents > 0
const waiveFare = (rider: RiderFare) => ({ ...rider, finalCents: 0 })
