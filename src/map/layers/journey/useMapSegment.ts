import { untracked } from 'mobx'
import { useCallback } from 'react'

import type { RequestVehicleLocation } from '@quillon/api-client/client/requests'
import { LegMode } from '@quillon/api-client/vocabulary/journey'
import { RequestStatus } from '@quillon/domain-logic/request'
import { distance } from '@quillon/geometry/measures'

import type {
  OnDemandLeg,
  TimelineJourney,
  TimelineLeg,
} from '@/app-screens/booked-trips/rules/TimelineJourney'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import type { MapCoordinate } from '@/device/map-view/types'

import { getLegDropoff, getLegPickup } from './journeyRoute'
import { getLegPolyline } from './legLines'
import { geoJsonToCoords } from '../../camera/conversions'
import { useRequestPolylineStore } from '../../live-vehicle/useRequestPolylineStore'
import { VEHICLE_ENROUTE_TO_PICKUP_STATUS } from '../../live-vehicle/vehicleDisplay'

/** By how much the map may show more than the vehicle's way to the rider. */
const widest = 2

/** Between which points the ride plays now: from the vehicle to where it goes, if it is known. */
function getRideEnds(leg: OnDemandLeg, vehicle: RequestVehicleLocation['location'] | undefined) {
  const pickup = getLegPickup(leg)
  const dropoff = getLegDropoff(leg)
  if (vehicle && leg.status === RequestStatus.InProgress) return [vehicle, dropoff]
  if (vehicle && VEHICLE_ENROUTE_TO_PICKUP_STATUS.includes(leg.status)) {
    // A drop-off that isn't far would else lie at the map's edge, half covered by what stands there.
    const isNear =
      pickup && dropoff && distance(pickup, dropoff) <= widest * distance(vehicle, pickup)
    return isNear ? [vehicle, pickup, dropoff] : [vehicle, pickup]
  }
  return [pickup, dropoff]
}

function getLegSegment(
  leg: TimelineLeg | undefined,
  vehicle?: RequestVehicleLocation['location'],
): MapCoordinate[] {
  if (!leg) return []
  return leg.mode === LegMode.OnDemand
    ? getRideEnds(leg, vehicle).flatMap((point) => (point ? [geoJsonToCoords(point)] : []))
    : getLegPolyline(leg)
}

/**
 * Gives the stretch of the trip that the map shows for each of its legs, as it is when asked for: a
 * vehicle that drives on draws nothing anew here.
 */
export function useMapSegment({ legs }: TimelineJourney) {
  const store = useRequestPolylineStore()
  return useCallback(
    (index: number) =>
      untracked(() => {
        const leg = legs[index]
        const isFollowed =
          leg?.mode === LegMode.OnDemand &&
          leg.estimateId === RequestStore.activeRequest?.estimateId
        return getLegSegment(leg, isFollowed ? store.lastVehicleLocation?.location : undefined)
      }),
    [legs, store],
  )
}
