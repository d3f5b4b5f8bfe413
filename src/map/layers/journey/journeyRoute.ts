import { LegMode } from '@quillon/api-client/vocabulary/journey'
import { buildPoint, type LineString, type Point } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'

import { isWalkingOnlyJourney } from '@/app-screens/plan-trip/rules/journeyModes'

import type { RideEnds } from '../../ride/rideEnds'

/** What maps read of a leg, whether it is booked, planned or made for display. */
export type MapLeg = {
  mode?: LegMode
  /* Of a walk. Some sources have minutes, others seconds: only 0 means the same in all. */
  duration?: number
  polylineDecoded?: LineString | null
  /* Of a ride on demand. */
  estimateId?: string
  requestedPickupLocation?: Point
  scheduledPickupLocation?: Point | null
  requestedDropoffLocation?: Point
  scheduledDropoffLocation?: Point | null
  /* Of a bus or train. */
  pickupLocation?: Point
  dropoffLocation?: Point
  routeColor?: string | null
  routeShortName?: string | null
  initialStartTs?: number
  tripGtfsId?: string | null
  /** Encoded. */
  polyline?: string | null
}

export type MapJourney = {
  requestedStartLocation: Point
  requestedEndLocation: Point
  legs: readonly MapLeg[]
}

/**
 * A journey in the form of a ride, so that maps frame both alike. Its walks last as many minutes or
 * seconds as its legs say, where a ride has seconds.
 */
export type SimpleJourneyRoute = RideEnds & { isWalkingOnlyJourney: boolean }

const isWalk = (leg: MapLeg | undefined) => leg?.mode === LegMode.Walk

export const getLegPickup = (leg: MapLeg) =>
  leg.mode === LegMode.OnDemand
    ? (leg.scheduledPickupLocation ?? leg.requestedPickupLocation)
    : leg.pickupLocation

export const getLegDropoff = (leg: MapLeg) =>
  leg.mode === LegMode.OnDemand
    ? (leg.scheduledDropoffLocation ?? leg.requestedDropoffLocation)
    : leg.dropoffLocation

/** Where the first vehicle picks up. A walk to a bus or train counts as part of that. */
export function getJourneyStartLocation({ legs, requestedStartLocation }: MapJourney): Point {
  const [first, second] = legs
  const vehicle = isWalk(first) ? second : first
  const isWalkToTransit = isWalk(first) && vehicle?.mode !== LegMode.OnDemand
  const location =
    vehicle &&
    !isWalk(vehicle) &&
    (isWalkToTransit ? requestedStartLocation : getLegPickup(vehicle))
  if (!location) throw new Error('Error getting start location for journey')
  return location
}

/** Where the last vehicle drops off. */
export function getJourneyEndLocation({ legs }: Pick<MapJourney, 'legs'>): Point {
  const vehicle = isWalk(legs.at(-1)) ? legs.at(-2) : legs.at(-1)
  const location = vehicle && !isWalk(vehicle) && getLegDropoff(vehicle)
  if (!location) throw new Error('Error getting end location for journey')
  return location
}

function getWalk(leg: MapLeg | undefined): { duration: number; line: LineString | null } {
  if (!leg || !isWalk(leg)) return { duration: 0, line: null }
  return {
    duration: leg.duration ?? 0,
    line: leg.polyline ? PolylineUtils.decodePolyline(leg.polyline) : null,
  }
}

export function getWalkingStartInfo({ legs }: Pick<MapJourney, 'legs'>) {
  const { duration, line } = getWalk(legs[0])
  return { pickupWalkingDuration: duration, pickupWalkingPolyline: line }
}

export function getWalkingEndInfo({ legs }: Pick<MapJourney, 'legs'>) {
  const { duration, line } = getWalk(legs.at(-1))
  return { dropoffWalkingDuration: duration, dropoffWalkingPolyline: line }
}

/** Throws for a journey without a vehicle that isn't a single walk. */
export function buildSimpleJourneyRoute(journey: MapJourney): SimpleJourneyRoute {
  const isWalkingOnly = isWalkingOnlyJourney(journey)
  return {
    requestedPickupLocation: buildPoint(...journey.requestedStartLocation.coordinates),
    requestedDropoffLocation: buildPoint(...journey.requestedEndLocation.coordinates),
    scheduledPickupLocation: isWalkingOnly ? null : getJourneyStartLocation(journey),
    scheduledDropoffLocation: isWalkingOnly ? null : getJourneyEndLocation(journey),
    ...getWalkingStartInfo(journey),
    ...getWalkingEndInfo(journey),
    isWalkingOnlyJourney: isWalkingOnly,
  }
}
