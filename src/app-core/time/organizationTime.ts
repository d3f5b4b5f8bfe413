import { formatTimeRange, getTimeFormat } from './clockFormat'
import { withWeekday } from './dayPattern'
import { getTimezones, inDisplayZone, type TimeValue } from './timezones'

type TimeOptions = {
  value: TimeValue
  showDate?: boolean
  dateFormat?: string
  showTime?: boolean
  timeFormat?: string
}

/** The text of a time, with its zone if the rider's device is in another one. */
export const withZone = (text: string, value: TimeValue) =>
  `${text} ${getTimezones(value).displayAbbr}`.trim()

/** A time on the organisation's clock, with its zone if the rider's device is in another one. */
export function formatTimeAccordingToOrg({
  value,
  showDate = false,
  dateFormat = 'LL',
  showTime = true,
  timeFormat = getTimeFormat(),
}: TimeOptions): string {
  const pattern = `${showDate ? dateFormat : ''} ${showTime ? timeFormat : ''}`.trim()
  const text = inDisplayZone(value).format(pattern)
  return showTime ? withZone(text, value) : text
}

export const formatDateAccordingToOrg = (value: TimeValue, { showDayOfWeek = true } = {}) =>
  inDisplayZone(value).format(showDayOfWeek ? withWeekday('LL') : 'LL')

export const formatTimeRangeAccordingToOrg = ({ min, max }: { min: number; max: number }) =>
  formatTimeRange(inDisplayZone(min), inDisplayZone(max))

/** "9:10 - 9:25 AM": from a time until another. */
export function formatTimeSpanAccordingToOrg(min: number, max: number): string {
  const { startTime, endTime } = formatTimeRangeAccordingToOrg({ min, max })
  return `${startTime} - ${withZone(endTime, max)}`
}

/** When a vehicle of the timetable really comes; both in seconds. */
export const getRealtimeTripTime = (delay: number, scheduledTs: number) =>
  formatTimeAccordingToOrg({ value: scheduledTs + delay })
