/*
 * Picks the line by the stage of the ride first and by which lines have points second.
 */
import type { MapCoordinate } from '@/device/map-view/types'

import type { WalkingPolylineInfo } from '../lines/WalkingPolylineInfo'

type Line = readonly MapCoordinate[] | null | undefined
type Walk = WalkingPolylineInfo | null | undefined

/** The part of a ride that still lies ahead of the rider. */
export function getActivePolylineSegment(
  routeToPickup: Line,
  routeToDropoff: Line,
  walkToPickup: Walk,
  walkToDestination: Walk,
  isOnWayToPickup = false,
): readonly MapCoordinate[] | undefined {
  if (isOnWayToPickup) {
    if (!routeToPickup?.length) return walkToPickup?.walkingPolyline
    // Joined in a new array, so the route passed in stays as it was.
    return [...routeToPickup, ...(walkToPickup?.walkingPolyline ?? [])]
  }
  if (routeToDropoff?.length) return routeToDropoff
  // A duration of 0 or null hides this walk; the pickup's walk is returned whatever its duration.
  return walkToDestination?.walkingDuration ? walkToDestination.walkingPolyline : undefined
}
