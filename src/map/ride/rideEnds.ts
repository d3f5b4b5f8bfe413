import type { LineString, Point } from '@quillon/geometry/geoJson'
import { distance } from '@quillon/geometry/measures'

/** Where a ride begins and ends, as estimates, booked rides and journeys reduced to that have it. */
export type RideEnds = {
  requestedPickupLocation: Point
  requestedDropoffLocation: Point
  /** Null until a vehicle is planned. */
  scheduledPickupLocation: Point | null
  scheduledDropoffLocation: Point | null
  /** From the requested pickup to the scheduled one. */
  pickupWalkingDuration: number | null
  pickupWalkingPolyline: LineString | null
  /** From the scheduled drop-off to the requested one. */
  dropoffWalkingDuration: number | null
  dropoffWalkingPolyline: LineString | null
  /** Metres around the requested pickup within which the vehicle stops, when that isn't settled yet. */
  scheduledPickupRadius?: number | null
}

/** Seconds that a walk must take to count as one. */
export const MIN_WALKING_DURATION_SECONDS = 10
const samePlaceMeters = 5

/** Whether the pickup is shown as an area. */
export const showPickupRadius = ({ scheduledPickupRadius }: Partial<RideEnds>) =>
  Boolean(scheduledPickupRadius)

export const getPickupLocation = (ride: RideEnds): Point =>
  showPickupRadius(ride)
    ? ride.requestedPickupLocation
    : (ride.scheduledPickupLocation ?? ride.requestedPickupLocation)

export const getDropoffLocation = (ride: RideEnds): Point =>
  ride.scheduledDropoffLocation ?? ride.requestedDropoffLocation

export const isSamePlace = (a: Point, b: Point) => distance(a, b) < samePlaceMeters

/** Whether two points can be shown as one. */
export const doLocationsOverlap = (a: Point, b: Point | null, walkingSeconds: number | null) =>
  !b ||
  walkingSeconds === null ||
  walkingSeconds < MIN_WALKING_DURATION_SECONDS ||
  isSamePlace(a, b)

/** Whether the place that the rider goes to is shown apart from where the vehicle stops. */
export const showEndLocation = (ride: RideEnds) =>
  !doLocationsOverlap(
    ride.requestedDropoffLocation,
    ride.scheduledDropoffLocation,
    ride.dropoffWalkingDuration,
  )
