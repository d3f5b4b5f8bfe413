import { useCallback } from 'react'

import type { RequestVehicleLocation } from '@quillon/api-client/client/requests'
import { LegMode } from '@quillon/api-client/vocabulary/journey'
import { RequestStatus } from '@quillon/domain-logic/request'

import type {
  OnDemandLeg,
  TimelineJourney,
  TimelineLeg,
} from '@/app-screens/plan-trip/rules/TimelineJourney'
import { RequestStore } from '@/app-screens/plan-trip/stores/RequestStore'
import type { MapCoordinate } from '@/device/map-view/types'

import { getLegDropoff, getLegPickup } from './journeyRoute'
import { getLegPolyline } from './legLines'
import { geoJsonToCoords } from '../../camera/conversions'
import { useRequestPolylineStore } from '../../live-vehicle/useRequestPolylineStore'
import { VEHICLE_ENROUTE_TO_PICKUP_STATUS } from '../../live-vehicle/vehicleDisplay'

/** Between which points the ride plays now: from the vehicle to where it goes, if it is known. */
function getRideEnds(leg: OnDemandLeg, vehicle: RequestVehicleLocation['location'] | undefined) {
  const pickup = getLegPickup(leg)
  const dropoff = getLegDropoff(leg)
  if (vehicle && leg.status === RequestStatus.InProgress) return [vehicle, dropoff]
  if (vehicle && VEHICLE_ENROUTE_TO_PICKUP_STATUS.includes(leg.status)) return [vehicle, pickup]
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

/** For observers: the stretch of the trip that the map shows for each of its legs. */
export function useMapSegment(journey: TimelineJourney | null | undefined) {
  const legs = journey?.legs
  const vehicleLocation = useRequestPolylineStore().lastVehicleLocation
  const activeEstimateId = RequestStore.activeRequest?.estimateId
  const getMapSegment = useCallback(
    (index: number) => {
      const leg = legs?.[index]
      const isActive = leg?.mode === LegMode.OnDemand && leg.estimateId === activeEstimateId
      return getLegSegment(leg, isActive ? vehicleLocation?.location : undefined)
    },
    [legs, vehicleLocation, activeEstimateId],
  )
  return { getMapSegment, vehicleLocation }
}
