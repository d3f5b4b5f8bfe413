import type { Service } from '@quillon/api-client/records/service'
import type { TimeRuleDays } from '@quillon/domain-logic/timeRule'
import { moment } from '@quillon/time/moment'

const dateFormat = 'YYYY-MM-DD'
const weekend = ['saturday', 'sunday']

function appliesOn(days: TimeRuleDays, weekday: string) {
  if (days === 'everyday') return true
  if (days === 'weekdays') return !weekend.includes(weekday)
  if (days === 'weekends') return weekend.includes(weekday)
  return days === weekday
}

/** When the service runs, from yesterday on: a night's hours may reach into the next day. */
export function findServiceHours(service: Service, nowTs: number, days: number) {
  const today = moment.unix(nowTs).tz(service.timezone).locale('en').startOf('day')
  return Array.from({ length: days + 1 }, (_, index) => today.clone().add(index - 1, 'days'))
    .filter((day) => {
      const date = day.format(dateFormat)
      return date >= service.startDate && date <= service.endDate
    })
    .flatMap((day) => {
      const date = day.format(dateFormat)
      const weekday = day.format('dddd').toLowerCase()
      const rules =
        service.timeRuleOverrides.find((override) => override.date === date)?.rules ??
        service.timeRules.filter((rule) => appliesOn(rule.days, weekday))
      // Rules tell the time of day, also on the two days a year that lack or repeat an hour.
      const at = (seconds: number) =>
        day
          .clone()
          .hours(Math.floor(seconds / 3600))
          .minutes(Math.floor((seconds % 3600) / 60))
          .unix()
      return rules.map(({ startTs, endTs }) => ({ startTs: at(startTs), endTs: at(endTs) }))
    })
    .filter(({ endTs }) => endTs > nowTs)
}

export const runsAt = (service: Service, ts: number) =>
  findServiceHours(service, ts, 1).some(({ startTs, endTs }) => startTs <= ts && ts < endTs)
