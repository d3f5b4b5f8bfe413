import { st } from '@/locales'

import { getTimeFormat } from './clockFormat'
import { getDateFormatted, getMonthDateFromString } from './relativeDay'
import { inDisplayZone } from './timezones'

const clockTime = (ts: number) => inDisplayZone(ts).format(getTimeFormat())

/** "tomorrow at 3:05 PM" */
export const timeToString = (ts: number) =>
  st.helpers.timeHelpers.dayAndTime({ day: getDateFormatted(ts), time: clockTime(ts) })

/** "tomorrow 3:05 PM - 3:20 PM": from a time until as many seconds later. */
export const timeToStringWithFlexibility = (ts: number, flexibility: number) =>
  `${getDateFormatted(ts)} ${clockTime(ts)} - ${clockTime(ts + flexibility)}`

/** The short date without the current year. */
export const getMonthDate = (ts: number) => getMonthDateFromString(inDisplayZone(ts).format('L'))
