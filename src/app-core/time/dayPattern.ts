import { moment } from '@quillon/time/moment'

/**
 * How the rider's language writes a day without its year: "MMM D" in English, "D. MMM" in German,
 * "M月D日" in Chinese. It is the date library's pattern without the year and the signs beside it.
 */
export const getDayPattern = (form: 'll' | 'LL' = 'll') =>
  moment
    .localeData()
    .longDateFormat(form)
    .replace(/^Y+[^MD]*|[^MD]*Y.*$/, '')
