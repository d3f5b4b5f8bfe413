import { useMemo } from 'react'

import { buildPoint } from '@quillon/geometry/geoJson'

import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import type { PartialPlanTripParams } from '@/app-screens/plan-trip/rules/planTripParams'
import type { StoredZone } from '@/app-screens/plan-trip/stores/ServiceStore'

import { PointValidator, type EndProblems } from '../rules/PointValidator'

const { Origin } = SearchLocationType
const none: EndProblems = { origin: null, destination: null }

/** What is wrong with the point under the map's pin, also beside the end that is chosen already. */
export function useMapLocationValidation(
  { latitude, longitude }: { latitude: number; longitude: number },
  searchType: SearchLocationType,
  { pickupLat, pickupLng, dropoffLat, dropoffLng }: PartialPlanTripParams,
  zonesMap: ReadonlyMap<string, StoredZone>,
  isLoading: boolean,
) {
  const validator = useMemo(() => new PointValidator(zonesMap), [zonesMap])

  return useMemo((): EndProblems => {
    if (isLoading) return none
    const point = buildPoint(longitude, latitude)
    if (searchType === Origin) {
      return dropoffLat && dropoffLng
        ? (validator.validatePickupAndDropoff(point, buildPoint(dropoffLng, dropoffLat), Origin) ??
            none)
        : { ...none, origin: validator.validatePoint(point, searchType) }
    }
    return pickupLat && pickupLng
      ? (validator.validatePickupAndDropoff(buildPoint(pickupLng, pickupLat), point, Origin) ??
          none)
      : { ...none, destination: validator.validatePoint(point, searchType) }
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
