import type { RiderFare } from './fareContext'
import type { RuleType } from '../../fareRule'
import type { RuleDefinition } from '../../fareRuleDefinition'

export type Rule<Type extends RuleType> = Extract<RuleDefinition, { type: Type }>

/**
 * Riders that a rule marks as blocked may be freed by a later one; a rule that stops the
 * calculation blocks the trip for good.
 */
export type RuleApplicationResult = {
  riders: RiderFare[]
  /** Present when the rule stops the calculation. */
  blockedByRuleType?: RuleType
  warnings: string[]
}

export const goOnWith = (riders: RiderFare[]): RuleApplicationResult => ({ riders, warnings: [] })

export const stopWith = (
  riders: RiderFare[],
  { type }: { type: RuleType },
): RuleApplicationResult => ({ riders, blockedByRuleType: type, warnings: [] })

export const makeFree = (rider: RiderFare) => ({ ...rider, finalCents: 0, blocked: false })
export const block = (rider: RiderFare) => ({ ...rider, finalCents: 0, blocked: true })

export const lowerFare = (rider: RiderFare, discount: number) => ({
  ...rider,
  finalCents: Math.max(0, rider.finalCents - discount),
})

/** Riders with equal fares keep their order. */
export function sortByFare(
  riders: readonly RiderFare[],
  order: 'ascending' | 'descending',
): RiderFare[] {
  const sign = order === 'ascending' ? 1 : -1
  return [...riders].sort((a, b) => sign * (a.finalCents - b.finalCents))
}

/** Changes the chosen riders, which are records of the list itself, and keeps the list's order. */
export function changeRiders(
  riders: readonly RiderFare[],
  chosen: readonly RiderFare[],
  change: (rider: RiderFare) => RiderFare,
): RiderFare[] {
  const isChosen = new Set(chosen)
  return riders.map((rider) => (isChosen.has(rider) ? change(rider) : rider))
}
