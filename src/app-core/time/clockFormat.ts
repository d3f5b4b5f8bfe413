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

/** The patterns of a range's ends. They name a half of the day that both are in only once. */
export function getTimeRangeFormats(isSameHalf: boolean): [start: string, end: string] {
  const full = getTimeFormat()
  if (!isSameHalf || shouldUse24HourClock()) return [full, full]
  return isHalfFirst() ? [full, 'h:mm'] : ['h:mm', full]
}
