import type { Position } from '@quillon/geometry/geoJson'

/** A point of the town's plan: metres east and north of its centre. */
export type Metres = readonly [east: number, north: number]
export type Line = readonly Metres[]

const centre = { longitude: -74.2, latitude: 45.36 }
const metresPerDegree = {
  longitude: 111_320 * Math.cos((centre.latitude * Math.PI) / 180),
  latitude: 111_132,
}

const round = (degrees: number) => Math.round(degrees * 1e6) / 1e6

export const toPosition = ([east, north]: Metres): Position => [
  round(centre.longitude + east / metresPerDegree.longitude),
  round(centre.latitude + north / metresPerDegree.latitude),
]

export const toMetres = ([longitude, latitude]: Position): Metres => [
  (longitude - centre.longitude) * metresPerDegree.longitude,
  (latitude - centre.latitude) * metresPerDegree.latitude,
]

export const distance = (a: Metres, b: Metres) => Math.hypot(a[0] - b[0], a[1] - b[1])

const between = (a: Metres, b: Metres, share: number): Metres => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
]

export const lengthOf = (line: Line) =>
  line.reduce((sum, point, index) => sum + (index ? distance(line[index - 1]!, point) : 0), 0)

/** The point `metres` along the line, with the direction of the line there. */
export function along(line: Line, metres: number): { point: Metres; heading: Metres } {
  let left = metres
  for (let index = 1; ; index++) {
    const [from, to] = [line[index - 1]!, line[index]!]
    const length = distance(from, to) || Number.MIN_VALUE
    if (left <= length || index === line.length - 1) {
      const heading: Metres = [(to[0] - from[0]) / length, (to[1] - from[1]) / length]
      return { point: between(from, to, Math.min(left / length, 1)), heading }
    }
    left -= length
  }
}

/**
 * Where the line comes nearest to the point: how far along that is, how far away, and on which
 * side of the line the point lies.
 */
export function nearestOnLine(line: Line, [x, y]: Metres) {
  const nearest = { metres: 0, distance: Infinity, isLeft: false }
  let start = 0
  line.slice(1).forEach((to, index) => {
    const from = line[index]!
    const length = distance(from, to)
    const [dx, dy] = [(to[0] - from[0]) / length, (to[1] - from[1]) / length]
    const [px, py] = [x - from[0], y - from[1]]
    const metres = Math.min(Math.max(px * dx + py * dy, 0), length)
    const away = Math.hypot(px - dx * metres, py - dy * metres)
    if (away < nearest.distance) {
      Object.assign(nearest, { metres: start + metres, distance: away, isLeft: dx * py > dy * px })
    }
    start += length
  })
  return nearest
}

/** Tells whether points lie within the ring. It is asked so often that it is written for speed. */
export function insideOf(ring: Line): (point: Metres) => boolean {
  const xs = ring.map((point) => point[0])
  const ys = ring.map((point) => point[1])
  const [west, east] = [Math.min(...xs), Math.max(...xs)]
  const [south, north] = [Math.min(...ys), Math.max(...ys)]

  return (point) => {
    const x = point[0]
    const y = point[1]
    if (x < west || x > east || y < south || y > north) return false
    let isInside = false
    for (let index = 0, before = ring.length - 1; index < ring.length; before = index++) {
      const from = ys[before]!
      const to = ys[index]!
      const crosses = from > y !== to > y
      if (crosses && x < xs[index]! + ((xs[before]! - xs[index]!) * (y - to)) / (from - to)) {
        isInside = !isInside
      }
    }
    return isInside
  }
}

/** A smooth line through the given points, or a smooth ring. */
export function smooth(points: Line, isRing = false): Metres[] {
  const steps = 8
  const last = points.length - 1
  const at = (index: number) =>
    points[isRing ? (index + points.length) % points.length : Math.min(Math.max(index, 0), last)]!

  const curve = points.slice(0, isRing ? undefined : last).flatMap((_point, index) => {
    const [a, b, c, d] = [at(index - 1), at(index), at(index + 1), at(index + 2)]
    const blend = (axis: 0 | 1, t: number) =>
      (2 * b[axis] +
        (c[axis] - a[axis]) * t +
        (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t ** 2 +
        (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t ** 3) /
      2
    return Array.from({ length: steps }, (_step, step): Metres => {
      const t = step / steps
      return [blend(0, t), blend(1, t)]
    })
  })
  return isRing ? curve : [...curve, at(last)]
}

/** The line moved sideways, to its left by `metres` (to its right when negative). */
export const beside = (line: Line, metres: number): Metres[] =>
  line.map(([x, y], index) => {
    const before = line[Math.max(index - 1, 0)]!
    const after = line[Math.min(index + 1, line.length - 1)]!
    const length = distance(before, after)
    return [
      x - ((after[1] - before[1]) / length) * metres,
      y + ((after[0] - before[0]) / length) * metres,
    ]
  })
