import { useMemo } from 'react'

import { buildPoint } from '@quillon/geometry/geoJson'

import type { PartialPlanTripParams } from '@/app-core/routing/planTripParams'
import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import type { StoredZone } from '@/app-screens/plan-trip/stores/ServiceStore'

import { noProblems, PointValidator } from '../rules/PointValidator'

const toPoint = (longitude?: number, latitude?: number) =>
  longitude && latitude ? buildPoint(longitude, latitude) : undefined

/** What is wrong with the point under the map's pin, also beside the end that is chosen already. */
export function useMapLocationValidation(
  { latitude, longitude }: { latitude: number; longitude: number },
  searchType: SearchLocationType,
  { pickupLat, pickupLng, dropoffLat, dropoffLng }: PartialPlanTripParams,
  zones: ReadonlyMap<string, StoredZone> | undefined,
  isLoading: boolean,
) {
  const validator = useMemo(() => new PointValidator(zones), [zones])

  return useMemo(() => {
    if (isLoading) return noProblems
    const point = buildPoint(longitude, latitude)
    return searchType === SearchLocationType.Origin
      ? validator.validateEnds(point, toPoint(dropoffLng, dropoffLat))
      : validator.validateEnds(toPoint(pickupLng, pickupLat), point)
  }, [
    validator,
    isLoading,
    latitude,
    longitude,
    searchType,
    pickupLat,
    pickupLng,
    dropoffLat,
    dropoffLng,
  ])
}
