import type { Point } from './geoJson'

/** Points this near to each other count as one. */
export const SAME_PLACE_METERS = 30

/** In raw degrees, which is enough to tell the nearer of two places. */
export function euclideanDistanceSquared(a: Point, b: Point): number {
  const [longitudeA, latitudeA] = a.coordinates
  const [longitudeB, latitudeB] = b.coordinates
  return (longitudeA - longitudeB) ** 2 + (latitudeA - latitudeB) ** 2
}

export const WeightedKmeansUtils = { euclideanDistanceSquared }
