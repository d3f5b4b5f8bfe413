import { moment } from '@quillon/time/moment'

import { getDeviceClock } from '@/device/clock'

export const shouldUse24HourClock = (): boolean => getDeviceClock().uses24hourClock ?? false

/** The date library's locales that name the half of the day before the time: "오후 2:20". */
const localesWithHalfFirst = ['hi', 'hy-am', 'ja', 'ko', 'zh-cn']
const isHalfFirst = () => localesWithHalfFirst.includes(moment.locale())

/** The pattern of a time of day on a 12-hour clock, whatever the rider's device uses. */
export const get12HourFormat = () => (isHalfFirst() ? 'A h:mm' : 'h:mm A')

/** The pattern of a time of day as the rider's device writes it. */
export const getTimeFormat = () => (shouldUse24HourClock() ? 'HH:mm' : get12HourFormat())

/** The texts of a range's ends. They name a half of the day that both are in only once. */
export function formatTimeRange(start: moment.Moment, end: moment.Moment) {
  const half = end.format('A')
  const startTime = start.format(getTimeFormat())
  const endTime = end.format(getTimeFormat())
  if (start.format('A') !== half) return { startTime, endTime }
  const withoutHalf = (text: string) => text.replace(half, '').trim()
  return isHalfFirst()
    ? { startTime, endTime: withoutHalf(endTime) }
    : { startTime: withoutHalf(startTime), endTime }
}
