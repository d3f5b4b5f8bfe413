import { Geography } from './Geography'
import { buildPoint } from './geoJson'
import { WeightedKmeans } from './WeightedKmeans'

const around = (longitude: number, latitude: number, value = 1) =>
  [0, 60, 120].map((meters) => ({
    point: Geography.destination(buildPoint(longitude, latitude), meters, 90),
    value,
  }))
const towns = [...around(0, 0), ...around(1, 0), ...around(0, 1)]

test('points gather around their weighted centres, the same way for the same seed', () => {
  const clusters = WeightedKmeans.cluster(towns, 3, undefined, 'seed')
  expect(clusters.map(({ points }) => points.length)).toEqual([3, 3, 3])
  for (const { centroid, points } of clusters) {
    expect(Geography.distance(centroid, points[1]!)).toBeLessThanOrEqual(1)
  }
  expect(WeightedKmeans.cluster(towns, 3, undefined, 'seed')).toEqual(clusters)
})

test('a centre lies nearer to the heavier point', () => {
  const points = [
    { point: buildPoint(0, 0), value: 3 },
    { point: buildPoint(4, 8), value: 1 },
  ]
  expect(WeightedKmeans.calculateWeightedCentroid(points)).toEqual(buildPoint(1, 2))
})

test('points at one place make one cluster, however many are wanted', () => {
  const near = Array.from({ length: 10 }, (_, i) => ({
    point: Geography.destination(buildPoint(0, 0), i, 0),
    value: 1,
  }))
  expect(WeightedKmeans.cluster(near, 3)).toMatchObject([{ points: { length: 10 } }])
  expect(WeightedKmeans.cluster(near, 0)).toEqual([])
  expect(WeightedKmeans.cluster([], 3)).toEqual([])
})

test('a cluster without weight keeps its centre', () => {
  const clusters = WeightedKmeans.cluster([...around(0, 0, 0), ...around(1, 0)], 2)
  expect(clusters.flatMap(({ centroid }) => centroid.coordinates).every(Number.isFinite)).toBe(true)
})

test('the first of two equally near centres is the closest', () => {
  const centroids = [buildPoint(1, 0), buildPoint(-1, 0)]
  expect(WeightedKmeans.getClosestCentroidIndex(buildPoint(0, 0), centroids)).toBe(0)
})
