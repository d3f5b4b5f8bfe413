/*
 * Draws an offered ride with its driving line, its two end markers and the walks at both ends, and
 * fits the map to the pickup and drop-off. Both points are taken from the estimate once and shared
 * by the camera, the line and the markers, so that all of them agree.
 */
import { useMemo } from 'react'

import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import { SlotType } from '@quillon/domain-logic/slot'

import { MapPickupDropoffMarkers } from './MapPickupDropoffMarkers'
import { useMapFitToCoords } from './useMapFitToCoords'
import { geoJsonToCoords } from '../../camera/conversions'
import { DrivingPolyline } from '../../lines/DrivingPolyline'
import { WalkingPolyline } from '../../lines/WalkingPolyline'
import { getDropoffLocation, getPickupLocation, showPickupRadius } from '../../ride/rideEnds'
import { WalkingPolylineInfoBuilder } from '../../ride/WalkingPolylineInfoBuilder'
import { LayerBoundary } from '../LayerBoundary'

/** The ride that a service offers, with the walks to and from it. */
export function MapEstimateMarkers({ estimate }: { estimate: EstimateOutput }) {
  const pickup = getPickupLocation(estimate)
  const dropoff = getDropoffLocation(estimate)
  // The array stays the same object while both points do, so that a mere render doesn't hand the
  // camera hook new coordinates.
  const ends = useMemo(() => [pickup, dropoff].map(geoJsonToCoords), [pickup, dropoff])
  useMapFitToCoords(ends, estimate)

  const walkTo = (slot: SlotType) => WalkingPolylineInfoBuilder.build(estimate, slot, false)
  // The driving line needs both scheduled points, while the markers are drawn without them too.
  // The walk to the pickup gives way when a pickup radius is shown. The markers are told not to
  // move the map because the hook above already fits it.
  return (
    <LayerBoundary name="estimate">
      <DrivingPolyline
        renderPolyline={Boolean(
          estimate.scheduledPickupLocation && estimate.scheduledDropoffLocation,
        )}
        pickupLocation={pickup}
        dropoffLocation={dropoff}
      />
      {!showPickupRadius(estimate) && <WalkingPolyline walkingInfo={walkTo(SlotType.Pickup)} />}
      <WalkingPolyline walkingInfo={walkTo(SlotType.Dropoff)} />
      <MapPickupDropoffMarkers
        pickupLocation={pickup}
        dropoffLocation={dropoff}
        shouldMoveMap={false}
      />
    </LayerBoundary>
  )
}
