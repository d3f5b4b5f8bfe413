import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const GraphqlOperationName = defineEnum(['countries', 'country'])
export type GraphqlOperationName = EnumValue<typeof GraphqlOperationName>

const countryFields = `
  name
  code
  continent
  phoneNumberPrefix
  autocompletionField
  provinceKey
  labels {
    address1 address2 city company country firstName lastName phone postalCode zone
  }
  formatting { edit show }
  zones { name code }
`

/** Both operations; the request names the one to run. */
export const graphqlQuery = `
query countries($locale: SupportedLocale!) {
  countries(locale: $locale) {${countryFields}}
}
query country($countryCode: SupportedCountry!, $locale: SupportedLocale!) {
  country(countryCode: $countryCode, locale: $locale) {${countryFields}}
}
`
