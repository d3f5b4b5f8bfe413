import type { RefObject } from 'react'

import type { MapCoordinate } from '@/device/map-view/types'

import { ActiveRequestCameraStore, CameraMode } from './ActiveRequestCameraStore'
import type { MapController } from '../camera/MapController'
import type { WalkingPolylineInfo } from '../lines/WalkingPolylineInfo'

type Line = readonly MapCoordinate[] | null | undefined

/** The ways of a ride, as far as they are known. */
type Ways = {
  vehicleRouteToPickup: Line
  vehicleRouteToDropoff: Line
  walkToPickupLocation: WalkingPolylineInfo | null | undefined
  walkToDestination: WalkingPolylineInfo | null | undefined
  isVehicleInRouteToPickup: boolean
}

/** Shows what still lies ahead of the rider, unless they look elsewhere. */
export function followRoute(map: RefObject<MapController | null> | undefined, ways: Ways) {
  if (ActiveRequestCameraStore.cameraMode !== CameraMode.FollowRoute || !map) return
  const segment = ActiveRequestCameraStore.getActivePolylineSegment(
    ways.vehicleRouteToPickup,
    ways.vehicleRouteToDropoff,
    ways.walkToPickupLocation,
    ways.walkToDestination,
    ways.isVehicleInRouteToPickup,
  )
  ActiveRequestCameraStore.fitCameraToPolyline(map, segment)
}
