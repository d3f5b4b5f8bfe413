import { moment } from '@quillon/time/moment'

const getDatePattern = (form: 'll' | 'LL') => moment.localeData().longDateFormat(form)

/**
 * How the rider's language writes a day without its year: "MMM D" in English, "D. MMM" in German,
 * "M月D日" in Chinese. It is the date library's pattern without the year and the signs beside it.
 */
export const getDayPattern = (form: 'll' | 'LL' = 'll') =>
  getDatePattern(form).replace(/^Y+[^MD]*|[^MD]*Y.*$/, '')

/** Chinese, Japanese and Korean go from the year down to the weekday, and on to the time. */
export const isYearFirst = () => getDatePattern('LL').startsWith('Y')

/** The pattern of a day with its weekday: "ddd, MMM D" in English, "M月D日 (ddd)" in Chinese. */
export const withWeekday = (dayPattern: string, comma = ',') =>
  isYearFirst() ? `${dayPattern} (ddd)` : `ddd${comma} ${dayPattern}`

/** Of a weekday without its date: a single letter, as in Japanese and Korean, would say nothing. */
export const getWeekdayPattern = () => (moment.weekdaysShort(0).length > 1 ? 'ddd' : 'dddd')
