import { ClusterCenterInitializer } from './ClusterCenterInitializer'
import { arePointsEqual } from './equality'
import { buildPoint, type Point } from './geoJson'
import { euclideanDistanceSquared, SAME_PLACE_METERS } from './WeightedKmeansUtils'

export type WeightedPoint = { point: Point; value: number }
export type Cluster = { centroid: Point; points: Point[] }

const MAX_ITERATIONS = 10_000

/** Groups points into at most k clusters around their weighted centres. */
export const WeightedKmeans = {
  maxIterations: MAX_ITERATIONS,

  /** The same seed gives the same clusters. */
  cluster(
    weightedPoints: readonly WeightedPoint[],
    k: number,
    maxIterations = MAX_ITERATIONS,
    seed?: string,
  ): Cluster[] {
    const points = weightedPoints.map(({ point }) => point)
    let centroids = ClusterCenterInitializer.getInitialCenters(points, k, seed)
    let members: WeightedPoint[][] = centroids.map(() => [])

    let isSettled = false
    for (let round = 0; round < maxIterations && !isSettled; round++) {
      members = assignToClosest(weightedPoints, centroids)
      const moved = centroids.map((centroid, index) => centerOf(members[index] ?? [], centroid))
      isSettled = centroids.every((centroid, index) =>
        arePointsEqual(centroid, moved[index] ?? centroid, SAME_PLACE_METERS),
      )
      centroids = moved
    }
    return centroids.map((centroid, index) => ({
      centroid,
      points: (members[index] ?? []).map(({ point }) => point),
    }))
  },

  /** The lower index wins when two are equally near. */
  getClosestCentroidIndex(point: Point, centroids: readonly Point[]): number {
    const distances = centroids.map((centroid) => euclideanDistanceSquared(point, centroid))
    return distances.indexOf(Math.min(...distances))
  },

  calculateWeightedCentroid(weightedPoints: readonly WeightedPoint[]): Point {
    const total = weightedPoints.reduce((sum, { value }) => sum + value, 0)
    const mean = (axis: 0 | 1) =>
      weightedPoints.reduce((sum, { point, value }) => sum + point.coordinates[axis] * value, 0) /
      total
    return buildPoint(mean(0), mean(1))
  },
}

function assignToClosest(
  weightedPoints: readonly WeightedPoint[],
  centroids: readonly Point[],
): WeightedPoint[][] {
  const members: WeightedPoint[][] = centroids.map(() => [])
  for (const weightedPoint of weightedPoints) {
    members[WeightedKmeans.getClosestCentroidIndex(weightedPoint.point, centroids)]?.push(
      weightedPoint,
    )
  }
  return members
}

/** Points without weight have no centre of their own, so the cluster stays where it was. */
function centerOf(members: readonly WeightedPoint[], previous: Point): Point {
  const centroid = WeightedKmeans.calculateWeightedCentroid(members)
  return centroid.coordinates.every(Number.isFinite) ? centroid : previous
}
