/*
 * Turns the walks of a ride into records for drawing, or null where there is nothing to draw. One
 * walk is picked per call; its ends, duration and line then go through one shared check for
 * completeness. Walks to or from a vehicle get the scheduled stop added to their line, a ride that
 * is only walked doesn't.
 */
import { SlotType } from '@quillon/domain-logic/slot'
import type { LineString, Point } from '@quillon/geometry/geoJson'

import type { MapCoordinate } from '@/device/map-view/types'

import { showPickupRadius, type RideEnds } from './rideEnds'
import { geoJsonToCoords, lineStringToCoords } from '../camera/conversions'
import type { WalkingPolylineInfo } from '../lines/WalkingPolylineInfo'

const toCoordinates = (line: LineString | null) => line && lineStringToCoords(line)

/** What is drawn of a ride's walks. A walk that lacks its line, an end or a duration isn't. */
export const WalkingPolylineInfoBuilder = {
  // The methods reach each other through this, so they have to be called on the object, not
  // detached from it.
  build(ride: RideEnds, slotType: SlotType, isWalkingOnly: boolean): WalkingPolylineInfo | null {
    // Tested before the slot type, so a ride that is only walked gives the same line for either
    // slot.
    if (isWalkingOnly) return this.getWalkingOnlyInfo(ride)
    if (slotType === SlotType.Pickup) return this.getPickupPolylineInfo(ride)
    return slotType === SlotType.Dropoff ? this.getDropoffPolylineInfo(ride) : null
  },

  getWalkingOnlyInfo(ride: RideEnds) {
    return this.buildPolylineInfo(
      ride.requestedPickupLocation,
      ride.requestedDropoffLocation,
      ride.pickupWalkingDuration,
      toCoordinates(ride.pickupWalkingPolyline),
    )
  },

  /** Its line ends at the vehicle, also where the path that was found ends short of it. */
  getPickupPolylineInfo(ride: RideEnds) {
    const end = ride.scheduledPickupLocation
    const line = toCoordinates(ride.pickupWalkingPolyline)
    // A missing line or stop makes the polyline argument null, which the shared check turns into
    // no walk at all.
    return this.buildPolylineInfo(
      ride.requestedPickupLocation,
      end,
      ride.pickupWalkingDuration,
      line && end && [...line, geoJsonToCoords(end)],
      showPickupRadius(ride),
    )
  },

  getDropoffPolylineInfo(ride: RideEnds) {
    const start = ride.scheduledDropoffLocation
    const line = toCoordinates(ride.dropoffWalkingPolyline)
    // The stop goes first here, as this walk starts at the vehicle.
    return this.buildPolylineInfo(
      start,
      ride.requestedDropoffLocation,
      ride.dropoffWalkingDuration,
      line && start && [geoJsonToCoords(start), ...line],
    )
  },

  buildPolylineInfo(
    startLocation: Point | null | undefined,
    endLocation: Point | null | undefined,
    walkingDuration: number | null | undefined,
    walkingPolyline: MapCoordinate[] | null | undefined,
    hasRadius = false,
  ): WalkingPolylineInfo | null {
    // The duration is tested by its type because 0 is a valid one: a truthiness test would drop
    // such a walk.
    const isComplete =
      startLocation && endLocation && walkingPolyline && typeof walkingDuration === 'number'
    return isComplete
      ? { startLocation, endLocation, walkingDuration, walkingPolyline, hasRadius }
      : null
  },
}
