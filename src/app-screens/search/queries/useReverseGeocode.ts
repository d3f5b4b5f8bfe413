import { queryOptions, useQuery } from '@tanstack/react-query'

import type { ReverseGeocodeResult } from '@quillon/api-client/vocabulary/placeSchemas'

import { fetchPlaceDetails, reverseGeocode } from '@/app-core/api/places'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

export const ReverseGeocodeQueryKey = 'reverseGeocode'

/** About a metre: a point that hardly moves isn't asked for again. */
const digits = 5
const round = (degrees: number | undefined) => Number((degrees ?? 0).toFixed(digits))

export type PlaceAtPoint = ReverseGeocodeResult & { addressName?: string }

type Query = {
  latitude?: number
  longitude?: number
  /** Whether the place's own name is needed, which takes another request. */
  fetchAddressName?: boolean
}

export function reverseGeocodeQuery({ fetchAddressName = false, ...point }: Query) {
  const latitude = round(point.latitude)
  const longitude = round(point.longitude)
  return queryOptions({
    queryKey: [ReverseGeocodeQueryKey, latitude, longitude, fetchAddressName],
    async queryFn(): Promise<PlaceAtPoint> {
      if (!latitude || !longitude) {
        throw new Error('Latitude and Longitude are required to geocode address')
      }
      const place = await reverseGeocode({ latitude, longitude })
      if (!fetchAddressName || !place.placeId) return place
      // The address says where the place is, also without a name.
      const details = await fetchPlaceDetails({ placeId: place.placeId }).catch(() => undefined)
      return { ...place, addressName: details?.name }
    },
  })
}

/** The address of a point. */
export function useReverseGeocode(query: Query, { enabled = true } = {}) {
  const { data, isLoading, isFetched, failureCount } = useQuery({
    ...reverseGeocodeQuery(query),
    enabled,
    ...untilAnswered(),
    refetchOnWindowFocus: false,
  })
  // A place is shown without its address, which may take minutes over a dead connection.
  return { data, isLoading: isLoading && failureCount === 0 && !isFetched }
}
