import { moment } from '@quillon/time/moment'

/** The library writes Hindi dates with digits of their own; all other numbers here are 0 to 9. */
async function loadHindi() {
  await import('moment/locale/hi')
  const asIs = (text: string) => text
  moment.updateLocale('hi', { preparse: asIs, postformat: asIs })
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
  ja: () => import('moment/locale/ja'),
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
