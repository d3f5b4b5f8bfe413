import { buildLineString, type LineString, type Point, type Position } from './geoJson'
import { distance } from './measures'

const STRAIGHT_BELOW_METERS = 50
const LONG_ABOVE_METERS = 2000
const SHORT_ARC_OFFSET = 0.0005
const LONG_ARC_OFFSET = 0.0095
const LONG_ARC_METERS_PER_DEGREE = 3_000_000
const SAME_MERIDIAN_DEGREES = 0.0001
const DIVISIONS = 50

/** The curve between two points that stands for a way whose route isn't known. */
export const ArcBuilder = {
  /** Bulges north, or west when the points lie on one meridian, whatever the direction. */
  buildArc(a: Point, b: Point): LineString {
    const from = a.coordinates
    const to = b.coordinates
    const meters = distance(a, b)
    if (meters < STRAIGHT_BELOW_METERS) return buildLineString([from, to])

    const offset =
      meters > LONG_ABOVE_METERS
        ? LONG_ARC_OFFSET + meters / LONG_ARC_METERS_PER_DEGREE
        : SHORT_ARC_OFFSET
    const longitude = (from[0] + to[0]) / 2
    const latitude = (from[1] + to[1]) / 2
    const control: Position =
      Math.abs(from[0] - to[0]) < SAME_MERIDIAN_DEGREES
        ? [longitude - offset, latitude]
        : [longitude, latitude + offset]

    return buildLineString(
      Array.from({ length: DIVISIONS + 1 }, (_, step): Position => {
        const t = step / DIVISIONS
        return [bezier(from[0], control[0], to[0], t), bezier(from[1], control[1], to[1], t)]
      }),
    )
  },
}

function bezier(start: number, control: number, end: number, t: number): number {
  return (1 - t) ** 2 * start + 2 * (1 - t) * t * control + t ** 2 * end
}
