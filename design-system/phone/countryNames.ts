import { LanguageHelper } from '@/locales/LanguageHelper'

import englishNames from './countryNames.json'
import { getCountries, type CountryCode } from './phoneNumbers'

/* eslint-disable no-restricted-properties -- the names are asked for only where they are known */
/** In the device's language where the platform knows the names, which phones' engines don't. */
function makeNames(): (country: CountryCode) => string {
  if (typeof Intl.DisplayNames !== 'function') return (country) => englishNames[country]
  const language = LanguageHelper.getCurrentLanguageCodeFull()
  const names = new Intl.DisplayNames([language, 'en'], { type: 'region' })
  return (country) => names.of(country) ?? englishNames[country]
}
/* eslint-enable no-restricted-properties */

export const nameOf = makeNames()

export const countriesByName = getCountries()
  .map((code) => ({ code, name: nameOf(code) }))
  .sort((one, other) => one.name.localeCompare(other.name))
