import turfCleanCoords from '@turf/clean-coords'
import turfLineSlice from '@turf/line-slice'
import turfNearestPointOnLine from '@turf/nearest-point-on-line'

import { BadArgumentsError } from '@quillon/error-types/MetadataError'

import { toPoint } from './conversions'
import { buildLineString, type LineString, type Point, type Position } from './geoJson'
import { logger } from './logger'
import { distance } from './measures'

export type PointOnLine = {
  closestPoint: Point
  /** Of the first position of the segment on which the closest point lies. */
  index: number
  /** Metres from the point to the line. */
  distance: number
  /** Metres along the line, from its start to the closest point. */
  location: number
}

/** Without repeated positions and those that lie straight between their neighbours. */
export const removeRedundantPositions = (line: LineString): LineString => turfCleanCoords(line)

export function nearestPointOnLineRaw(line: LineString, point: Point): PointOnLine {
  const { geometry, properties } = turfNearestPointOnLine(line, point, { units: 'meters' })
  const lastSegment = Math.max(0, line.coordinates.length - 2)
  return {
    closestPoint: toPoint(geometry.coordinates as Position),
    index: Math.min(properties.segmentIndex, lastSegment),
    distance: properties.pointDistance,
    location: properties.totalDistance,
  }
}

/** Also takes a line that is a single place. The index refers to the line without redundant positions. */
export function nearestPointOnLine(line: LineString, point: Point): PointOnLine {
  try {
    const [first] = line.coordinates
    if (!first) throw new BadArgumentsError('A line without positions is near to nothing')

    if (line.coordinates.every(([lon, lat]) => lon === first[0] && lat === first[1])) {
      const closestPoint = toPoint(first)
      return { closestPoint, index: 0, distance: distance(point, closestPoint), location: 0 }
    }
    return nearestPointOnLineRaw(removeRedundantPositions(line), point)
  } catch (error) {
    logger.error('Error in nearestPointOnLine:', { error, polyline: line, point })
    throw error
  }
}

/** The part of the line between the places on it that are nearest to the two points. */
export function lineSlice(line: LineString, start?: Point | null, stop?: Point | null): LineString {
  const first = line.coordinates[0]
  const last = line.coordinates.at(-1)
  if (!first || !last) return line
  const slice = turfLineSlice(start ?? toPoint(first), stop ?? toPoint(last), line)
  return buildLineString(slice.geometry.coordinates as Position[])
}
