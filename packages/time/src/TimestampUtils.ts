import { TimezoneHelper } from './TimezoneHelper'
import { HOUR, MINUTE } from './units'

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Times of day as texts and as seconds since midnight. */
export const TimestampUtils = {
  /** How far apart two hours lie on the clock face of a day: 0 to 12. */
  absoluteHourOfDayDifference(ts1: number, ts2: number, zone: string): number {
    const difference = Math.abs(
      TimezoneHelper.getHour(ts1, zone) - TimezoneHelper.getHour(ts2, zone),
    )
    return Math.min(difference, 24 - difference)
  },

  /** Hours go past 24: a service day may end after midnight. */
  secondsSinceMidnightToTimeString: (seconds: number) =>
    `${TimestampUtils.secondsSinceMidnightToHHMM(seconds)}:${twoDigits(seconds % MINUTE)}`,

  secondsSinceMidnightToHHMM: (seconds: number) =>
    `${twoDigits(Math.floor(seconds / HOUR))}:${twoDigits(Math.floor((seconds % HOUR) / MINUTE))}`,

  timeStringToSecondsSinceMidnight(text: string): number {
    const [hours = NaN, minutes = NaN, seconds = 0] = text.split(':').map(Number)
    return hours * HOUR + minutes * MINUTE + seconds
  },

  /** "13:10" gives "1:10 PM". */
  formatTimeString12Hour(text: string): string {
    const [hours, minutes] = text.slice(0, 5).split(':')
    const hour = Number(hours) % 24
    return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`
  },

  /** The first second of the minute. */
  roundToZerothSecond: (ts: number) => ts - (ts % MINUTE),

  /** The last second of the minute. */
  roundToFiftyNinthSecond: (ts: number) => ts + 59 - (ts % MINUTE),
}
