import booleanPointInPolygon from '@turf/boolean-point-in-polygon'

import {
  buildLineString,
  GeometryType,
  type MultiPolygon,
  type Point,
  type Polygon,
} from './geoJson'
import { nearestPointOnLineRaw } from './lines'

/** A point on the edge is inside, a point in a hole is not. */
export function inside(point: Point, polygon: Polygon | MultiPolygon): boolean {
  return booleanPointInPolygon(point, polygon)
}

/** Metres to the nearest edge, 0 inside. */
export function distanceToPolygon(point: Point, polygon: Polygon | MultiPolygon): number {
  if (inside(point, polygon)) return 0
  const rings =
    polygon.type === GeometryType.Polygon ? polygon.coordinates : polygon.coordinates.flat()
  const distances = rings.map(
    (ring) => nearestPointOnLineRaw(buildLineString(ring), point).distance,
  )
  return Math.min(...distances)
}
