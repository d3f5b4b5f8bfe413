import { UnexpectedError } from '@quillon/error-types/serverErrors'
import { RandomClass } from '@quillon/random/RandomClass'
import { WeightedDistributionSampler } from '@quillon/random/WeightedDistributionSampler'

import { arePointsEqual } from './equality'
import type { Point } from './geoJson'
import { euclideanDistanceSquared, SAME_PLACE_METERS } from './WeightedKmeansUtils'

/** Starts clusters far from one another: a point is the likelier drawn, the farther it lies from the centres before it. */
export const ClusterCenterInitializer = {
  getInitialCenters(points: readonly Point[], k: number, seed?: string): Point[] {
    const places = removeDuplicates(points)
    if (places.length === 0 || k <= 0) return []

    const centers = [new RandomClass(seed).chooseValue(places)]
    while (centers.length < Math.min(k, places.length)) {
      const items = places
        .map((point) => ({ point, weight: distanceToClosest(point, centers) }))
        .sort((a, b) => a.weight - b.weight)
      centers.push(new WeightedDistributionSampler(items, seed).sample().point)
    }
    return centers
  },
}

function removeDuplicates(points: readonly Point[]): Point[] {
  const kept: Point[] = []
  for (const point of points) {
    if (!kept.some((other) => arePointsEqual(point, other, SAME_PLACE_METERS))) kept.push(point)
  }
  return kept
}

function distanceToClosest(point: Point, centroids: readonly Point[]): number {
  const distance = Math.min(
    ...centroids.map((centroid) => euclideanDistanceSquared(point, centroid)),
  )
  if (Number.isFinite(distance)) return distance
  throw new UnexpectedError('Unable to find closest centroid', { point, centroids })
}
