import { moment } from '@quillon/time/moment'

import { st } from '@/locales'

import { getDayPattern, getWeekdayPattern } from './dayPattern'
import { formatTimeAccordingToOrg } from './organizationTime'
import { inDisplayZone } from './timezones'

const literally = (text: string) => `[${text}]`

/** The day as seen from today: "today", "Thu", "Last Thu", "03/21/2026". */
export function getDateFormatted(ts: number, isLongForm = false, otherDays = 'L'): string {
  const { today, tomorrow, yesterday, lastWeek } = st.helpers.timeHelpers
  const weekday = getWeekdayPattern()
  return inDisplayZone(ts).calendar(null, {
    sameDay: literally(today()),
    nextDay: literally(tomorrow()),
    nextWeek: isLongForm ? `dddd, ${getDayPattern('LL')}` : weekday,
    lastDay: literally(yesterday()),
    lastWeek: lastWeek({ dayOfWeek: weekday }),
    sameElse: otherDays,
  })
}

/** The same in short, with "Feb 3" for a day that is further away: "02/03" could be March, too. */
export const getShortDay = (ts: number) => getDateFormatted(ts, false, getDayPattern())

/** A date without the current year and one of the signs that set it off; full stops belong to days. */
export const getMonthDateFromString = (text: string) =>
  text.replace(new RegExp(`[^.]?${inDisplayZone(moment()).format('YYYY')}.?`), '')

export const timeRangeToString = ([start, end]: readonly [number, number]) =>
  `${getDateFormatted(start)} ${formatTimeAccordingToOrg({ value: start })} - ${formatTimeAccordingToOrg({ value: end })}`
