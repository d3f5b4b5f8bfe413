import { moment } from '@quillon/time/moment'

/**
 * The library writes Hindi dates with digits of their own; all other numbers here are 0 to 9. It also calls
 * the time from 10 in the morning on "noon".
 */
async function loadHindi() {
  await import('moment/locale/hi')
  const asIs = (text: string) => text
  moment.updateLocale('hi', { preparse: asIs, postformat: asIs, meridiem: getHindiPartOfDay })
}

function getHindiPartOfDay(hour: number) {
  if (hour < 4 || hour >= 20) return 'रात'
  if (hour < 12) return 'सुबह'
  return hour < 16 ? 'दोपहर' : 'शाम'
}

/** Either half of the Japanese day begins at 0: "午後 12:00" would be midnight. */
async function loadJapanese() {
  await import('moment/locale/ja')
  moment.updateLocale('ja', {
    postformat: (text: string) => text.replace(/(午[前後] )12:/g, (_, half) => `${half}0:`),
  })
}

const loadOwn = async (language: 'am' | 'hmn' | 'so') =>
  (await import('./ownDateLocales')).ownDateLocales[language]()

/** The date library's locales for the app's languages. English is built in. */
export const dateLocales: Readonly<Record<string, () => Promise<unknown>>> = {
  am: () => loadOwn('am'),
  ca: () => import('moment/locale/ca'),
  de: () => import('moment/locale/de'),
  es: () => import('moment/locale/es'),
  fr: () => import('moment/locale/fr'),
  hi: loadHindi,
  hmn: () => loadOwn('hmn'),
  'hy-am': () => import('moment/locale/hy-am'),
  is: () => import('moment/locale/is'),
  ja: loadJapanese,
  ko: () => import('moment/locale/ko'),
  nb: () => import('moment/locale/nb'),
  nn: () => import('moment/locale/nn'),
  pt: () => import('moment/locale/pt'),
  ru: () => import('moment/locale/ru'),
  so: () => loadOwn('so'),
  sv: () => import('moment/locale/sv'),
  vi: () => import('moment/locale/vi'),
  'zh-cn': () => import('moment/locale/zh-cn'),
}

/** Where the library has a language only with a region. */
export const dateLocaleNames: Readonly<Record<string, string>> = { hy: 'hy-am', zh: 'zh-cn' }
