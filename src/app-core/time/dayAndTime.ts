import { getDateFormatted, getMonthDateFromString } from './relativeDay'
import { inDisplayZone } from './timezones'

const clockTime = (ts: number) => inDisplayZone(ts).format('h:mm A')

/** "tomorrow at 3:05 PM" */
export const timeToString = (ts: number) => `${getDateFormatted(ts)} at ${clockTime(ts)}`

/** "tomorrow 3:05 PM - 3:20 PM": from a time until as many seconds later. */
export const timeToStringWithFlexibility = (ts: number, flexibility: number) =>
  `${getDateFormatted(ts)} ${clockTime(ts)} - ${clockTime(ts + flexibility)}`

/** The short date without the current year. */
export const getMonthDate = (ts: number) => getMonthDateFromString(inDisplayZone(ts).format('L'))
