/*
 * Makes chosen riders free while the rule is in force. The pickup time is checked against dated
 * periods and against yearly ones, which are first turned into dated periods; one match in either
 * list is enough. The riders are then picked by type, by a limit for a type or by their place
 * among some types.
 */
import type { FareContext, RiderFare } from './fareContext'
import {
  changeRiders,
  goOnWith,
  makeFree,
  type Rule,
  type RuleApplicationResult,
} from './ruleEffects'
import type { RuleType } from '../../fareRule'

type FreeRidersRule = Rule<typeof RuleType.FreeRiders>
type DateTimePeriod = NonNullable<FreeRidersRule['timePeriods']>[number]
type AnnualDateTimePeriod = NonNullable<FreeRidersRule['annualDateTimePeriods']>[number]
type AnnualDateTime = AnnualDateTimePeriod['start']

export function applyFreeRidersRule(
  rule: FreeRidersRule,
  riders: RiderFare[],
  context: FareContext,
): RuleApplicationResult {
  const { timePeriods = [], annualDateTimePeriods = [] } = rule
  // A rule without periods of either kind holds at any time, even when the pickup time is unknown.
  const isAlwaysOn = timePeriods.length === 0 && annualDateTimePeriods.length === 0
  const isOn =
    isAlwaysOn ||
    isWithinTimePeriods(context, timePeriods) ||
    isWithinAnnualDateTimePeriods(context, annualDateTimePeriods)
  return goOnWith(isOn ? changeRiders(riders, chooseFreeRiders(rule, riders), makeFree) : riders)
}

function chooseFreeRiders(
  { riderTypes = [], riderTypesWithLimit = {}, nthRiderOfTypes }: FreeRidersRule,
  riders: RiderFare[],
): RiderFare[] {
  const ofTypes = (types: readonly string[]) =>
    riders.filter(({ riderType }) => types.includes(riderType))

  // A rider may be picked more than once; changeRiders collects the picks in a set, so that does
  // no harm. Positions count from 1 among the riders of the listed types, not in the whole list.
  return [
    ...ofTypes(riderTypes),
    ...Object.entries(riderTypesWithLimit).flatMap(([type, limit]) =>
      ofTypes([type]).slice(0, limit),
    ),
    ...ofTypes(nthRiderOfTypes?.types ?? []).filter((_, index) =>
      nthRiderOfTypes?.positions.includes(index + 1),
    ),
  ]
}

/** Local times of one form sort as texts in time order. */
export function isWithinTimePeriods(
  { pickupDateTime: time }: FareContext,
  periods: readonly DateTimePeriod[],
): boolean {
  return time !== undefined && periods.some(({ start, end }) => start <= time && time <= end)
}

/** A period that runs over the new year holds in the year after its start as well. */
export function isWithinAnnualDateTimePeriods(
  context: FareContext,
  periods: readonly AnnualDateTimePeriod[],
): boolean {
  const year = Number(context.pickupDateTime?.slice(0, 4))
  // For a period from 20 December to 5 January, a pickup on 2024-01-03 falls in the occurrence
  // that began in 2023.
  const occurrences = periods.flatMap((period) =>
    [year, year - 1].map((y) => datePeriod(period, y)),
  )
  return isWithinTimePeriods(context, occurrences)
}

function datePeriod({ start, end }: AnnualDateTimePeriod, year: number): DateTimePeriod {
  const from = buildAnnualDateTime(year, start, 'start')
  const until = buildAnnualDateTime(year, end, 'end')
  return {
    start: from,
    end: until < from ? buildAnnualDateTime(year + 1, end, 'end') : until,
  }
}

/** A day alone starts with its first second or ends with its last. */
export function buildAnnualDateTime(
  year: number,
  moment: AnnualDateTime,
  which: 'start' | 'end',
): string {
  // An end given as hour 18 without a minute runs to 18:59:59, and one at 18:30 to 18:30:59.
  const [lastHour, lastMinute, second] = which === 'start' ? [0, 0, 0] : [23, 59, 59]
  const { month, day, hour = lastHour, minute = lastMinute } = moment
  // The padding keeps text order equal to time order: unpadded, month 10 would sort before month
  // 9.
  const [mm, dd, hh, min, ss] = [month, day, hour, minute, second].map((part) =>
    String(part).padStart(2, '0'),
  )
  return `${year}-${mm}-${dd}T${hh}:${min}:${ss}`
}
