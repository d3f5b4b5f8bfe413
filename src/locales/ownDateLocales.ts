import { moment } from '@quillon/time/moment'

/* Dates in the languages that the date library lacks. */

const days = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const
type Catalogue = {
  helpers: { requestRecurrenceHelpers: { timeRuleDays: Record<(typeof days)[number], string> } }
}

type Months = { long: string; short: string }

/**
 * The days have their names from the language's texts. The clock stays English: the words for the
 * halves of the day go with Ethiopia's own hours, which are counted from the morning on.
 */
function define(name: string, { helpers }: Catalogue, months: Months, date: string, comma = ',') {
  const isDayFirst = date.startsWith('D')
  const { timeRuleDays } = helpers.requestRecurrenceHelpers
  const weekdays = days.map((day) => timeRuleDays[day])
  moment.defineLocale(name, {
    months: months.long.split('_'),
    monthsShort: months.short.split('_'),
    weekdays,
    weekdaysShort: weekdays,
    longDateFormat: {
      LT: 'h:mm A',
      LTS: 'h:mm:ss A',
      L: isDayFirst ? 'DD/MM/YYYY' : 'MM/DD/YYYY',
      LL: date,
      LLL: `${date} h:mm A`,
      LLLL: `dddd, ${date} h:mm A`,
    },
    postformat: (text: string) => text.replaceAll(',', comma),
  })
}

export const ownDateLocales = {
  async am() {
    const months = {
      long: 'ጃንዋሪ_ፌብሩዋሪ_ማርች_ኤፕሪል_ሜይ_ጁን_ጁላይ_ኦገስት_ሴፕቴምበር_ኦክቶበር_ኖቬምበር_ዲሴምበር',
      short: 'ጃን_ፌብ_ማርች_ኤፕሪ_ሜይ_ጁን_ጁላይ_ኦገስ_ሴፕቴ_ኦክቶ_ኖቬም_ዲሴም',
    }
    define('am', (await import('./am.json')).default, months, 'D MMMM YYYY', '፣')
  },

  async hmn() {
    const names =
      'Ib Hlis_Ob Hlis_Peb Hlis_Plaub Hlis_Tsib Hlis_Rau Hli_Xya Hli_Yim Hli_Cuaj Hlis_Kaum Hli_Kaum Ib Hlis_Kaum Ob Hlis'
    const months = { long: names, short: names }
    define('hmn', (await import('./hmn.json')).default, months, 'MMMM [tim] D, YYYY')
  },

  async so() {
    const months = {
      long: 'Jannaayo_Febraayo_Maarso_Abriil_Maayo_Juun_Luulyo_Ogosto_Sebteembar_Oktoobar_Noofeembar_Diseembar',
      short: 'Jan_Feb_Mar_Abr_May_Jun_Lul_Ogs_Seb_Okt_Nof_Dis',
    }
    define('so', (await import('./so.json')).default, months, 'MMMM D, YYYY')
  },
}
