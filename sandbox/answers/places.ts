import { z } from 'zod'

import type {
  AutocompleteSuggestion,
  GeocodeResult,
  PlaceDetails,
  ReverseGeocodeResult,
} from '@quillon/api-client/vocabulary/placeSchemas'
import { NotFoundError } from '@quillon/error-types/NotFoundError'

import { answer } from '../core/answer'
import { flag, latitudeLongitude } from '../core/query'
import {
  addressAt,
  componentsOf,
  findById,
  search,
  textOf,
  toMetres,
  toPosition,
  type Find,
} from '../town'

/** Only English is spoken in this town, so the answers are the same in every language. */
const language = z.string().optional()

const locationOf = ({ address }: Find): [latitude: number, longitude: number] => {
  const [longitude, latitude] = toPosition(address.point)
  return [latitude, longitude]
}

/** Addresses and places, all from the town that the map shows. */
export const placeLookups = [
  answer('GET /places/autocomplete', {
    query: { search: z.string(), location: latitudeLongitude.optional(), language },
    reply({ query }): AutocompleteSuggestion[] {
      const near = query.location && toMetres([query.location[1], query.location[0]])
      return search(query.search, near)
        .slice(0, 5)
        .map(({ placeId, label, subLabel }) => ({ placeId, label, subLabel }))
    },
  }),

  answer('GET /places/placeDetails', {
    query: { placeId: z.string(), language },
    reply({ query }): PlaceDetails {
      const found = findById(query.placeId)
      if (!found) throw new NotFoundError('location', { metadata: query })
      return {
        placeId: found.placeId,
        name: found.label,
        location: locationOf(found),
        address: textOf(found.address),
        addressComponents: componentsOf(found.address),
      }
    },
  }),

  answer('GET /places/reverseGeocode', {
    query: {
      location: latitudeLongitude,
      language,
      includeAddressComponents: flag.default(false),
    },
    reply({ query: { location, includeAddressComponents } }): ReverseGeocodeResult {
      const address = addressAt(toMetres([location[1], location[0]]))
      if (!address) return {}
      return {
        placeId: search(textOf(address))[0]?.placeId,
        address: textOf(address),
        ...(includeAddressComponents && { addressComponents: componentsOf(address) }),
      }
    },
  }),

  answer('GET /places/geocode', {
    query: { address: z.string(), language },
    reply({ query }): GeocodeResult {
      const [found] = search(query.address)
      if (!found) return {}
      const isExact = found.address.number !== undefined
      return {
        placeId: found.placeId,
        location: locationOf(found),
        locationType: isExact ? 'ROOFTOP' : 'GEOMETRIC_CENTER',
      }
    },
  }),
]
