/*
 * Turns the legs of a journey into lists of map coordinates for the polylines. Encoded lines are
 * decoded, and arcs are built where only two ends are known. Transit legs and walks each have a
 * function that adds what their line component needs on top of that.
 */
import { ArcBuilder } from '@quillon/geometry/ArcBuilder'
import { buildPoint, type Point } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'

import type { MapCoordinate } from '@/device/map-view/types'

import type { MapLeg } from './journeyRoute'
import { geoJsonToCoords, lineStringToCoords } from '../../camera/conversions'
import type { WalkingPolylineInfo } from '../../lines/WalkingPolylineInfo'

export const getPolyline = (encoded: string) =>
  lineStringToCoords(PolylineUtils.decodePolyline(encoded))

/** The way of a leg as its record has it. Empty when it has none. */
export function getLegPolyline({ polylineDecoded, polyline }: MapLeg): MapCoordinate[] {
  // A decoded line wins when a leg has both, which also saves the decoding.
  if (polylineDecoded) return lineStringToCoords(polylineDecoded)
  return polyline ? getPolyline(polyline) : []
}

export const createDefaultPolylineArc = (from: Point, to: Point) =>
  lineStringToCoords(ArcBuilder.buildArc(from, to))

/** From where the rider boards to where they get off, which the vehicle's own line may miss a little. */
export function getTransitPolylineCoordinates(leg: MapLeg): MapCoordinate[] {
  const { polyline, pickupLocation, dropoffLocation } = leg
  // Without a line of its own the leg becomes an arc, but only if both ends are known. Otherwise
  // the list is empty.
  if (!polyline) {
    return pickupLocation && dropoffLocation
      ? createDefaultPolylineArc(pickupLocation, dropoffLocation)
      : []
  }
  // A line of 10 points with both ends known gives 12 coordinates. An end that is missing is left
  // out, and the line then starts or stops where the vehicle's does.
  return [
    ...(pickupLocation ? [geoJsonToCoords(pickupLocation)] : []),
    ...getPolyline(polyline),
    ...(dropoffLocation ? [geoJsonToCoords(dropoffLocation)] : []),
  ]
}

export function mapWalkingLegToWalkingInfo(leg: MapLeg): WalkingPolylineInfo | null {
  const walkingPolyline = getLegPolyline(leg)
  const [first] = walkingPolyline
  const last = walkingPolyline.at(-1)
  // Only an empty line gives null. With a single point the walk starts and ends at the same place.
  if (!first || !last) return null
  return {
    startLocation: buildPoint(first.longitude, first.latitude),
    endLocation: buildPoint(last.longitude, last.latitude),
    walkingDuration: leg.duration ?? 0,
    walkingPolyline,
    hasRadius: false,
  }
}
