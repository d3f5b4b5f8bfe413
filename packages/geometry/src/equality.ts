import { geohash } from './geohash'
import type { Point } from './geoJson'
import { distance } from './measures'

/** Without a tolerance, points are equal when they lie in the same cell of about 5 by 5 metres. */
export function arePointsEqual(a: Point, b: Point, toleranceMeters?: number): boolean {
  return toleranceMeters ? distance(a, b) <= toleranceMeters : geohash(a) === geohash(b)
}
