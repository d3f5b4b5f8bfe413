import type { EstimateService } from '@quillon/api-client/records/estimate'
import { TimeRuleDays, type TimeRule } from '@quillon/domain-logic/timeRule'

import { inDisplayZone } from '@/app-core/time/timezones'

/* When services run, in the organisation's zone. */

/** ISO weekdays: Monday is 1. */
const weekdays: Readonly<Record<TimeRuleDays, readonly number[]>> = {
  [TimeRuleDays.Monday]: [1],
  [TimeRuleDays.Tuesday]: [2],
  [TimeRuleDays.Wednesday]: [3],
  [TimeRuleDays.Thursday]: [4],
  [TimeRuleDays.Friday]: [5],
  [TimeRuleDays.Saturday]: [6],
  [TimeRuleDays.Sunday]: [7],
  [TimeRuleDays.Weekends]: [6, 7],
  [TimeRuleDays.Weekdays]: [1, 2, 3, 4, 5],
  [TimeRuleDays.EveryDay]: [1, 2, 3, 4, 5, 6, 7],
}

type TimestampRange = readonly [startTs: number, endTs: number]

/** From yesterday, whose hours may end after midnight, until the same weekday of next week. */
const daysToTry = [-1, 0, 1, 2, 3, 4, 5, 6, 7]

/** For each weekday of the rule, the first range that isn't over at the time. */
export function convertTimeRuleToUnixRange(rule: TimeRule, ts: number): TimestampRange[] {
  const today = inDisplayZone(ts).startOf('day')
  const ranges = daysToTry.map((days) => {
    const day = today.clone().add(days, 'days')
    const midnight = day.unix()
    const range: TimestampRange = [midnight + rule.startTs, midnight + rule.endTs]
    return { weekday: day.isoWeekday(), range }
  })
  return weekdays[rule.days].flatMap((weekday) =>
    ranges
      .filter((entry) => entry.weekday === weekday && entry.range[1] > ts)
      .slice(0, 1)
      .map(({ range }) => range),
  )
}

/** The one under way, else the next. */
export const getNextAvailableTimeRange = (
  rules: readonly TimeRule[],
  ts: number,
): TimestampRange | undefined =>
  rules
    .flatMap((rule) => convertTimeRuleToUnixRange(rule, ts))
    .sort(([a], [b]) => a - b)
    .find(([, endTs]) => endTs > ts)

export function requestedTsIsWithinNextAvailableServiceHours(
  ts: number,
  { serviceTimeRules }: Pick<EstimateService, 'serviceTimeRules'>,
): boolean {
  const range = getNextAvailableTimeRange(serviceTimeRules ?? [], ts)
  return Boolean(range && range[0] < ts && range[1] > ts)
}
