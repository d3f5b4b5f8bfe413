import { Language } from '@quillon/localization/languages'
import { moment } from '@quillon/time/moment'

import { getDeviceLanguageCode } from '@/device/locale'

import { dateLocaleNames, dateLocales } from './dateLocales'

const languages: readonly string[] = Object.values(Language)

export const LanguageHelper = {
  /** The device's language, which servers answer in; the app may have no texts in it. */
  getCurrentLanguageCodeFull: () => getDeviceLanguageCode() || Language.English,

  /** The device's language as the app compares it with a `Language`. */
  getCurrentLanguageCode() {
    const code = LanguageHelper.getCurrentLanguageCodeFull()
    return languages.includes(code) ? code : code.slice(0, 2)
  },

  getFormattedCount: (noun: string, count: number) =>
    LanguageHelper.getCurrentLanguageCode() === Language.Japanese
      ? `${noun} ${count}`
      : `${count} ${noun}`,

  /** A noun inside a sentence: German writes it with a capital there too. */
  getLocalizedNoun: (noun: string) =>
    LanguageHelper.getCurrentLanguageCode() === Language.German ? noun : noun.toLowerCase(),

  /** The date library's name of the device's locale. */
  getDateLocale() {
    const code = LanguageHelper.getCurrentLanguageCodeFull().toLowerCase()
    const names = [code, code.slice(0, 2)].map((language) => dateLocaleNames[language] ?? language)
    return names.find((name) => Object.hasOwn(dateLocales, name)) ?? Language.English
  },

  /** Dates are English until the locale has loaded. */
  async setupDateLocale() {
    const name = LanguageHelper.getDateLocale()
    await dateLocales[name]?.()
    moment.locale(name)
  },
}
