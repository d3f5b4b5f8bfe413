/*
 * Narrows a stored condition, whose config is an open record, to the exact shape that belongs to
 * its type. Each predicate demands both the right `type` and a config that fits, so a false result
 * doesn't tell which of the two failed. The two range predicates share one helper; the others
 * inspect their own keys.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const GroupConditionType = defineEnum([
  'temperature',
  'timeOfDay',
  'timeOfYear',
  'freeText',
  'visitor',
])
export type GroupConditionType = EnumValue<typeof GroupConditionType>

export type GroupCondition = { type: GroupConditionType; config: Record<string, unknown> }

/**
 * Ties one literal type to one config shape, which lets a predicate narrow both together.
 */
type Condition<Type extends GroupConditionType, Config> = { type: Type; config: Config }

export type TemperatureGroupCondition = Condition<
  'temperature',
  { above: number | null; below: number | null }
>
export type TimeOfDayGroupCondition = Condition<
  'timeOfDay',
  { after: number | null; before: number | null }
>
/**
 * The bounds stay `unknown` because the predicate only establishes that they are present, not what
 * they hold.
 */
export type TimeOfYearGroupCondition = Condition<'timeOfYear', { start: unknown; end: unknown }>
export type FreeTextGroupCondition = Condition<'freeText', { text: string }>
export type VisitorGroupCondition = Condition<
  'visitor',
  { renewalPeriod: number; countAllowedInPeriod: number }
>

export function isTemperatureGroupCondition(
  condition: GroupCondition,
): condition is TemperatureGroupCondition {
  return condition.type === 'temperature' && isOpenRange(condition.config, 'above', 'below')
}

export function isTimeOfDayGroupCondition(
  condition: GroupCondition,
): condition is TimeOfDayGroupCondition {
  return condition.type === 'timeOfDay' && isOpenRange(condition.config, 'after', 'before')
}

export function isTimeOfYearGroupCondition(
  condition: GroupCondition,
): condition is TimeOfYearGroupCondition {
  // Reading the keys before the type check is harmless: on a config of another type they are just
  // undefined.
  const { start, end } = condition.config
  // The loose comparison rejects null and undefined alike, but lets 0 and an empty string through.
  return condition.type === 'timeOfYear' && start != null && end != null
}

export function isFreeTextGroupCondition(
  condition: GroupCondition,
): condition is FreeTextGroupCondition {
  const { text } = condition.config
  return condition.type === 'freeText' && typeof text === 'string'
}

export function isVisitorGroupCondition(
  condition: GroupCondition,
): condition is VisitorGroupCondition {
  const { renewalPeriod, countAllowedInPeriod } = condition.config
  // The limit must be strictly below the period: 6 in 7 holds, 7 in 7 does not.
  return (
    condition.type === 'visitor' &&
    typeof renewalPeriod === 'number' &&
    typeof countAllowedInPeriod === 'number' &&
    countAllowedInPeriod < renewalPeriod
  )
}

/** Both keys must be there, but one of them may hold null. */
function isOpenRange(config: Record<string, unknown>, from: string, to: string): boolean {
  // A null bound leaves that side open: 30 and null hold, null and null do not, and 30 with the
  // other key absent fails on `in`.
  return (
    from in config &&
    to in config &&
    (typeof config[from] === 'number' || typeof config[to] === 'number')
  )
}
