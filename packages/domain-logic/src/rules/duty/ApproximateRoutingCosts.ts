import type { Point } from '@quillon/geometry/geoJson'

const M_IN_DEGREE = 111111
const DRIVING_DISTANCE_BUFFER = 1.1
const DRIVING_SPEED_METERS_PER_SECOND = 35 / 3.6

/** Rough enough to ask for every pair of stops: one length of a degree everywhere, no streets. */
export const ApproximateRoutingCosts = {
  M_IN_DEGREE,
  DRIVING_DISTANCE_BUFFER,
  DRIVING_SPEED_METERS_PER_SECOND,

  /** Metres. */
  getDistance({ coordinates: from }: Point, { coordinates: to }: Point): number {
    const degrees = Math.abs(from[0] - to[0]) + Math.abs(from[1] - to[1])
    return degrees * M_IN_DEGREE * DRIVING_DISTANCE_BUFFER
  },

  /** Seconds. */
  getDuration: (from: Point, to: Point): number =>
    ApproximateRoutingCosts.getDistance(from, to) / DRIVING_SPEED_METERS_PER_SECOND,
}
