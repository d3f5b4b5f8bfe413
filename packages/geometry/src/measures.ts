import turfArea from '@turf/area'
import turfBearing from '@turf/bearing'
import turfDestination from '@turf/destination'
import turfDistance from '@turf/distance'

import { wrapLongitude } from './antimeridian'
import { buildPoint, type MultiPolygon, type Point, type LineString, type Polygon } from './geoJson'

const METERS = { units: 'meters' } as const

/** Metres between two points; whole ones, unless told otherwise. */
export function distance(a: Point, b: Point, { round = true }: { round?: boolean } = {}): number {
  const meters = turfDistance(a, b, METERS)
  return round ? Math.round(meters) : meters
}

/** Whole metres from a line's first position to its last. */
export function polylineLength({ coordinates }: LineString): number {
  const meters = coordinates.reduce((sum, position, index) => {
    const previous = coordinates[index - 1]
    return previous ? sum + turfDistance(previous, position, METERS) : sum
  }, 0)
  return Math.round(meters)
}

/** Square metres, without the holes. */
export function area(geometry: Polygon | MultiPolygon): number {
  return turfArea(geometry)
}

/** The point at `meters` from the origin on a great circle; bearing 0 is north, 90 east. */
export function destination(origin: Point, meters: number, bearingDegrees: number): Point {
  const [longitude, latitude] = turfDestination(origin, meters, bearingDegrees, METERS).geometry
    .coordinates as Point['coordinates']
  return buildPoint(wrapLongitude(longitude), latitude)
}

/** Between -180 and 180 degrees, 0 being north and 90 east; none between equal points. */
export function bearing(a: Point, b: Point): number | null {
  const isSame = a.coordinates.every((value, index) => value === b.coordinates[index])
  return isSame ? null : turfBearing(a, b)
}
