import { dateFormat } from './formats'
import { moment } from './moment'
import { Time } from './Time'
import { toMachineText } from './toMachineText'
import { DAY, HOUR, MINUTE } from './units'

type Unit = Parameters<ReturnType<typeof moment>['startOf']>[0]

/** The first zone to enter a date (UTC+14). */
export const FIRST_TIMEZONE = 'Pacific/Kiritimati'
/** The last zone to leave a date (UTC−12). */
export const LAST_TIMEZONE = 'Etc/GMT+12'

const inZone = (ts: number, zone: string) => moment.unix(ts).tz(zone)

/** Calendar arithmetic in an IANA time zone: the wall clock counts, not the seconds elapsed. */
export const TimezoneHelper = {
  buildTimestamp: (date: string, secondsSinceMidnight: number, zone: string) =>
    TimezoneHelper.buildZonedDateTime(date, secondsSinceMidnight, zone).unix(),

  /**
   * The moment when the clocks of `zone` show the time of day. On the days when they change, 7200
   * seconds still mean 02:00; from 86400 on, the time belongs to a later date.
   */
  buildZonedDateTime(date: string, secondsSinceMidnight: number, zone: string, suffix = '') {
    const days = Math.floor(secondsSinceMidnight / DAY)
    const day = days > 0 ? toMachineText(moment.tz(date, dateFormat, zone).add(days, 'days')) : date
    const rest = secondsSinceMidnight % DAY
    const time = [Math.floor(rest / HOUR), Math.floor((rest % HOUR) / MINUTE), rest % MINUTE]
    return moment.tz(`${day} ${time.join(':')}${suffix}`, `${dateFormat} H:m:s`, zone)
  },

  parseDate: (ts: number, zone: string) => toMachineText(inZone(ts, zone)),
  getCurrentDate: (zone: string) => TimezoneHelper.parseDate(Time.getNowTs(), zone),

  /** The date of a Monday that has begun in some zone and not ended in all; there may be none. */
  findMondaySomewhereOnEarth(): string | undefined {
    const monday = [FIRST_TIMEZONE, LAST_TIMEZONE]
      .map((zone) => moment.tz(zone))
      .find((now) => now.isoWeekday() === 1)
    return monday && toMachineText(monday)
  },

  addDaysToTs: (ts: number, days: number, zone: string) =>
    inZone(ts, zone).add(days, 'days').unix(),
  addMonthsToTs: (ts: number, months: number, zone: string) =>
    inZone(ts, zone).add(months, 'months').unix(),
  addDaysToDate: (date: string, days: number, zone: string) =>
    moment.tz(date, zone).add(days, 'days').unix(),

  getHour: (ts: number, zone: string) => inZone(ts, zone).hour(),
  /** 0 for Sunday to 6 for Saturday. */
  getDayOfWeek: (ts: number, zone: string) => inZone(ts, zone).day(),
  /** 0 for January to 11 for December. */
  getMonth: (ts: number, zone: string) => inZone(ts, zone).month(),
  getYear: (ts: number, zone: string) => inZone(ts, zone).year(),
  startOf: (ts: number, unit: Unit, zone: string) => inZone(ts, zone).startOf(unit).unix(),
}
