import { useQuery } from '@tanstack/react-query'

import { buildPoint, type Point } from '@quillon/geometry/geoJson'

import { fetchPlaceDetails, geocode } from '@/app-core/api/places'

import { SuggestionType, type LocationSuggestion } from '../rules/LocationSuggestion'

async function locate({ type, key, name }: LocationSuggestion): Promise<Point> {
  const isPrediction = type === SuggestionType.PlacesPrediction
  const { location } = isPrediction
    ? await fetchPlaceDetails({ placeId: key })
    : await geocode({ address: name })
  if (!location) throw new Error(isPrediction ? 'Place details not found' : 'Geocode not found')
  const [latitude, longitude] = location
  return buildPoint(longitude, latitude)
}

/** Where a chosen place is. Only one that doesn't know it itself is looked up, and remembered. */
export function useGeocodeLocation(suggestion: LocationSuggestion | null) {
  const known = suggestion?.location ?? undefined
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['place-details', suggestion?.key],
    queryFn: () => locate(suggestion!),
    enabled: Boolean(suggestion && !known),
    // The rider waits, and can choose again.
    retry: 1,
    networkMode: 'always',
    refetchOnWindowFocus: false,
  })
  const retry = () => void refetch()
  return known
    ? { data: known, error: null, isLoading: false, retry }
    : { data, error: isFetching ? null : error, isLoading: isFetching, retry }
}
