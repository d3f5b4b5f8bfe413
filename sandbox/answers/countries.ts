/*
 * Answers address queries for all countries or for a single one out of a table of formats. The
 * query text is accepted but not run: the operation name alone picks the answer, and each country
 * is built from the usual format with its own differences laid over it.
 */
import { z } from 'zod'

import type { AddressCountry } from '@quillon/addresses/AddressCountry'
import { GraphqlOperationName } from '@quillon/addresses/graphqlQuery'

import { countryFormats, usualFormat } from './countryFormats'
import { openAnswer } from '../core/answer'

const codes = Object.keys(countryFormats)

/** How a country writes its addresses. Its name is in the wanted language, all else in English. */
function describe(code: string, locale: string): AddressCountry {
  // Labels are taken out of the format to be merged one by one, so a country that changes one
  // label keeps the other usual ones.
  const { zones = {}, labels, ...format } = countryFormats[code] ?? {}
  return {
    ...usualFormat,
    ...format,
    labels: { ...usualFormat.labels, ...labels },
    code,
    name: new Intl.DisplayNames([locale], { type: 'region' }).of(code) ?? code,
    zones: Object.entries(zones).map(([zone, name]) => ({ code: zone, name })),
  }
}

export const countries = [
  openAnswer('POST /countries/graphql', {
    body: {
      query: z.string(),
      operationName: z.enum(GraphqlOperationName),
      variables: z.strictObject({
        /** As in "EN" or "PT_BR". */
        locale: z.string().regex(/^[A-Z]{2,3}(_[A-Z]{2})?$/),
        countryCode: z.string().optional(),
      }),
    },
    reply({ body: { operationName, variables } }) {
      // "PT_BR" becomes "PT-BR", since Intl throws a RangeError on a locale with an underscore.
      const locale = variables.locale.replace('_', '-')
      if (operationName === GraphqlOperationName.Countries) {
        const all = codes.map((code) => describe(code, locale))
        return {
          data: { countries: all.sort((one, other) => one.name.localeCompare(other.name)) },
        }
      }
      const code = variables.countryCode ?? ''
      // Without this check an unknown code would come back as a country with the usual format
      // instead of null.
      return { data: { country: codes.includes(code) ? describe(code, locale) : null } }
    },
  }),
]
