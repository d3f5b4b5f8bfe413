import turfBbox from '@turf/bbox'
import turfCentroid from '@turf/centroid'
import turfCircle from '@turf/circle'

import { BadArgumentsError } from '@quillon/error-types/MetadataError'

import { unroll, wrapLongitude } from './antimeridian'
import { inside } from './containment'
import { convertToTavroPolygon, toPoint } from './conversions'
import {
  buildPoint,
  GeometryType,
  type Geometry,
  type MultiPolygon,
  type Point,
  type Polygon,
  type Position,
} from './geoJson'
import { distance } from './measures'
import { KILOMETER } from './units'

const MAX_DRAWS = 10_000

/** The polygon of 64 sides around the centre. */
export function circle(center: Point, radiusMeters: number): Polygon {
  const { coordinates, ...polygon } = convertToTavroPolygon(
    turfCircle(center, radiusMeters / KILOMETER),
  ) as Polygon
  const wrap = ([longitude, latitude]: Position): Position => [wrapLongitude(longitude), latitude]
  return { ...polygon, coordinates: coordinates.map((ring) => ring.map(wrap)) }
}

/** The mean of all positions; the one that closes a ring is not counted twice. */
export function centroid(geometry: Geometry): Point {
  return toPoint(turfCentroid(geometry).geometry.coordinates as Position)
}

/** The common centre, and the whole metres from there to the farthest corner of the bounds. */
export function centroidOfPolygons(polygons: readonly Polygon[]): {
  centroid: Point
  radius: number
} {
  if (polygons.length === 0) throw new BadArgumentsError('No polygons have no centre')
  const all: MultiPolygon = {
    type: GeometryType.MultiPolygon,
    coordinates: polygons.map((polygon) => polygon.coordinates),
  }
  const center = centroid(all)
  const [west, south, east, north] = turfBbox(all)
  const corners = [
    buildPoint(west, south),
    buildPoint(west, north),
    buildPoint(east, south),
    buildPoint(east, north),
  ]
  return {
    centroid: center,
    radius: Math.max(...corners.map((corner) => distance(center, corner))),
  }
}

/** Draws within the bounds until the point lies inside, which it never does without an area. */
export function generateRandPointInside(polygon: Polygon | MultiPolygon): Point {
  const parts = polygon.type === GeometryType.Polygon ? [polygon.coordinates] : polygon.coordinates
  const [west, south, east, north] = turfBbox({
    type: GeometryType.MultiPolygon,
    coordinates: parts.map(unroll),
  })
  for (let draw = 0; draw < MAX_DRAWS; draw++) {
    const point = buildPoint(
      wrapLongitude(west + Math.random() * (east - west)),
      south + Math.random() * (north - south),
    )
    if (inside(point, polygon)) return point
  }
  throw new BadArgumentsError('The polygon has too little area to find a point inside', {
    polygon,
  })
}
