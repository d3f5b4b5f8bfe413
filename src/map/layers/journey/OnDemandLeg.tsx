/*
 * Draws one ride on demand as a line between two markers, in one of two ways. Drive shows a plain
 * arc, while LiveDrive takes the vehicle's routes and stopovers from the shared polyline store and
 * falls back to the same arc. OnDemandLeg chooses between them by comparing the leg with the
 * active request, and puts the line and both markers in boundaries of their own.
 */
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'

import type { Point } from '@quillon/geometry/geoJson'

import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import type { MapCoordinate } from '@/device/map-view/types'

import { getLegDropoff, getLegPickup, type MapLeg } from './journeyRoute'
import { createDefaultPolylineArc } from './legLines'
import { BorderedPolyline } from '../../lines/BorderedPolyline'
import { useRequestPolylineStore } from '../../live-vehicle/useRequestPolylineStore'
import { MapMarker } from '../../markers/MapMarker'
import { MarkerTypes } from '../../markers/MarkerTypes'
import { LayerBoundary } from '../LayerBoundary'

/**
 * One shared array, so that the line gets the same coordinates object on each render while there
 * is no route to the pickup.
 */
const nothing: MapCoordinate[] = []

type Ends = { pickup: Point; dropoff: Point }

/**
 * The points are compared by identity: equal points in new objects build the arc again.
 */
const useArc = ({ pickup, dropoff }: Ends) =>
  useMemo(() => createDefaultPolylineArc(pickup, dropoff), [pickup, dropoff])

const Drive = (ends: Ends) => (
  <BorderedPolyline coordinates={useArc(ends)} strokeColor={ThemeColors.contentSecondary} />
)

/** Where the vehicle goes from here, and where it stops for others. */
const LiveDrive = observer(function LiveDrive(ends: Ends) {
  // Without a route to the pickup the blue line is empty, whereas without a route to the drop-off
  // the arc stands in, so that the ride is never without a line. The arc is built even when it
  // isn't needed, since a hook can't be called conditionally.
  const { vehicleRouteToPickup, vehicleRouteToDropoff, stopovers } = useRequestPolylineStore()
  const arc = useArc(ends)
  return (
    <>
      <BorderedPolyline
        coordinates={vehicleRouteToPickup ?? nothing}
        strokeColor={ThemeColors.accentBluePrimary}
      />
      <BorderedPolyline
        coordinates={vehicleRouteToDropoff ?? arc}
        strokeColor={ThemeColors.contentSecondary}
      />
      <LayerBoundary name="stopovers">
        {stopovers.map(
          ({ location }, index) =>
            // One that is left out has no place.
            location && (
              <MapMarker key={index} location={location} markerType={MarkerTypes.BasicMarker} />
            ),
        )}
      </LayerBoundary>
    </>
  )
})

type Props = { leg: MapLeg; showDetailedDriverPolyline: boolean }

/** A ride: an arc, or the streets that its vehicle will take while the rider waits for it or sits in it. */
export const OnDemandLeg = observer(function OnDemandLeg({
  leg,
  showDetailedDriverPolyline,
}: Props) {
  const pickup = getLegPickup(leg)
  const dropoff = getLegDropoff(leg)
  // Scheduled points win over requested ones, and a ride that lacks either end draws nothing at
  // all. Leaving early breaks no order of hooks, as the arc's hook runs in the children.
  if (!pickup || !dropoff) return null
  const isFollowed =
    showDetailedDriverPolyline && leg.estimateId === RequestStore.activeRequest?.estimateId
  return (
    <>
      <LayerBoundary name="drive">
        {isFollowed ? <LiveDrive {...{ pickup, dropoff }} /> : <Drive {...{ pickup, dropoff }} />}
      </LayerBoundary>
      <LayerBoundary name="pickup">
        <MapMarker location={pickup} markerType={MarkerTypes.PickupMarker} />
      </LayerBoundary>
      <LayerBoundary name="drop-off">
        <MapMarker location={dropoff} markerType={MarkerTypes.DropoffMarker} />
      </LayerBoundary>
    </>
  )
})
