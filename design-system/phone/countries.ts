import type { Language } from '@quillon/localization/languages'
import type { EnumValue } from '@quillon/schema/defineEnum'

/** The countries where the app's languages are at home. */
export const Country = {
  UnitedStates: 'us',
  Norway: 'no',
  Japan: 'jp',
  Germany: 'de',
  Spain: 'es',
  Iceland: 'is',
  Sweden: 'se',
  France: 'fr',
  Brazil: 'br',
  Somali: 'so',
  Vietnam: 'vn',
  Korea: 'kr',
  Ethiopia: 'et',
  India: 'in',
  Armenia: 'am',
  Russia: 'ru',
} as const
export type Country = EnumValue<typeof Country>

export const countryToCallingCodeMap: Readonly<Record<Country, string>> = {
  us: '1',
  no: '47',
  jp: '81',
  de: '49',
  es: '34',
  is: '354',
  se: '46',
  fr: '33',
  br: '55',
  so: '252',
  vn: '84',
  kr: '82',
  et: '251',
  in: '91',
  am: '374',
  ru: '7',
}

export const localizationToCountryCodeMap: Readonly<Record<Language, Country>> = {
  en: 'us',
  nb: 'no',
  nn: 'no',
  ja: 'jp',
  de: 'de',
  es: 'es',
  ca: 'es',
  is: 'is',
  sv: 'se',
  fr: 'fr',
  pt: 'br',
  zh: 'us',
  so: 'so',
  hmn: 'us',
  vi: 'vn',
  ko: 'kr',
  am: 'et',
  hi: 'in',
  hy: 'am',
  ru: 'ru',
}
