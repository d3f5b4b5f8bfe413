import type { AddressCountry } from './AddressCountry'
import { AddressFieldName, type AddressFields } from './AddressFieldName'

const PLACEHOLDER = /\{(\w+)\}/g

export const TemplateHelper = {
  splitLines: (template: string): string[] => template.split('_'),

  /** What stands in braces, in order. */
  findPlaceholders: (line: string): string[] =>
    [...line.matchAll(PLACEHOLDER)].map(([, name]) => name ?? ''),

  /** A line whose fields are all empty is empty itself, whatever else it would hold. */
  templateLine(country: AddressCountry | undefined, line: string, address: AddressFields): string {
    let isFilled = false
    const filled = line.replace(PLACEHOLDER, (_, name: string) => {
      const value = Object.hasOwn(address, name) ? address[name as AddressFieldName] : undefined
      isFilled ||= Boolean(value)
      return (country ? findCountryText(country, name, value) : value) ?? ''
    })
    return isFilled ? filled.trim().replace('  ', ' ') : ''
  },
}

/** Addresses hold the codes of country and zone; riders read their names. */
function findCountryText(country: AddressCountry, name: string, value: string | undefined) {
  if (name === AddressFieldName.Country) return country.name
  if (name === AddressFieldName.Zone) return country.zones?.find(({ code }) => code === value)?.name
  return value
}
