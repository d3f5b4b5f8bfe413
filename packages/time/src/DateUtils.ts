import { dateFormat } from './formats'
import { moment } from './moment'
import { Time } from './Time'
import { toMachineText } from './toMachineText'

/** Calendar dates as texts. */
export const DateUtils = {
  toTs: (date: Date) => Time.toTs(date),

  /** Every day between two dates, both included. */
  enumerateDates(from: string, to: string, format?: string): string[] {
    const day = moment.utc(from, format ?? moment.ISO_8601)
    const last = moment.utc(to, format ?? moment.ISO_8601)
    const dates: string[] = []
    while (day.isSameOrBefore(last, 'day')) {
      dates.push(toMachineText(day, format))
      day.add(1, 'day')
    }
    return dates
  },

  /** Today in `zone` and the days after it, `n` in all. */
  getNextNDaysInTimezone(n: number, zone: string): string[] {
    const today = moment.tz(zone)
    return Array.from({ length: n }, (_, days) => toMachineText(today.clone().add(days, 'days')))
  },

  /** 0 for Sunday to 6 for Saturday. */
  getDayOfWeek: (date: string, zone: string) => moment.tz(date, dateFormat, zone).day(),
}
