import turfBooleanEqual from '@turf/boolean-equal'
import turfBooleanWithin from '@turf/boolean-within'

import { buffer } from './buffer'
import { toPoint } from './conversions'
import type { LineString, Point } from './geoJson'
import { lineSlice, nearestPointOnLine, removeRedundantPositions } from './lines'
import { distance, polylineLength } from './measures'
import { truncate } from './polygons'

type ComparisonOptions = {
  lineA: LineString
  lineB: LineString
  bufferToleranceMeters: number
  lengthToleranceMeters: number
}

export type ComparisonResult =
  { areEqual: true } | { areEqual: false; reason: string; metadata: Record<string, number> }

/** Whether two lines describe about the same path, where one may be a part of the other. */
export const GeographyComparison = {
  isVertex: (line: LineString, point: Point, toleranceMeters: number): boolean =>
    line.coordinates.some((position) => distance(toPoint(position), point) <= toleranceMeters),

  areLineStringsApproximatelyEqual: (options: ComparisonOptions): boolean =>
    GeographyComparison.areLineStringsApproximatelyEqualWithReason(options).areEqual,

  areLineStringsApproximatelyEqualWithReason({
    lineA,
    lineB,
    bufferToleranceMeters,
    lengthToleranceMeters,
  }: ComparisonOptions): ComparisonResult {
    if (turfBooleanEqual(truncate(lineA), truncate(lineB))) return { areEqual: true }

    const totalLengthA = polylineLength(lineA)
    const totalLengthB = polylineLength(lineB)
    if (Math.abs(totalLengthA - totalLengthB) > lengthToleranceMeters) {
      return differ('Polylines have different total lengths', {
        totalLengthA,
        totalLengthB,
        lengthToleranceMeters,
      })
    }

    const [shorter, longer] = totalLengthA <= totalLengthB ? [lineA, lineB] : [lineB, lineA]
    const slice = sliceAlong(longer, shorter)
    const shorterLength = polylineLength(shorter)
    const longerSlicedLength = polylineLength(slice)
    if (Math.abs(shorterLength - longerSlicedLength) > lengthToleranceMeters) {
      return differ('Polylines have different lengths after slicing', {
        shorterLength,
        longerSlicedLength,
        lengthToleranceMeters,
      })
    }

    const surroundings = buffer(removeRedundantPositions(slice), bufferToleranceMeters, 'meters')
    if (!surroundings) {
      return differ('Failed to generate a buffer from the longer sliced polyline', {
        bufferToleranceMeters,
      })
    }
    return turfBooleanWithin(removeRedundantPositions(shorter), surroundings)
      ? { areEqual: true }
      : differ('Shorter polyline is not within the buffer of the longer sliced polyline', {
          bufferToleranceMeters,
        })
  },
}

function differ(reason: string, metadata: Record<string, number>): ComparisonResult {
  return { areEqual: false, reason, metadata }
}

/** The part of the longer line that runs beside the shorter one. */
function sliceAlong(longer: LineString, shorter: LineString): LineString {
  const [start, stop] = [shorter.coordinates[0], shorter.coordinates.at(-1)].map(
    (position) => position && nearestPointOnLine(longer, toPoint(position)).closestPoint,
  )
  return lineSlice(longer, start, stop)
}
