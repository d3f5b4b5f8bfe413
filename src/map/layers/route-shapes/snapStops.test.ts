import { buildLineString, buildPoint, type Position } from '@quillon/geometry/geoJson'
import { nearestPointOnLine } from '@quillon/geometry/lines'

import { findNearest } from './snapStops'

jest.mock('@quillon/geometry/lines', () => {
  const { nearestPointOnLine } = jest.requireActual('@quillon/geometry/lines')
  return { nearestPointOnLine: jest.fn(nearestPointOnLine) }
})

const hills = Array.from({ length: 200 }, (_, index): Position => [
  8 + index / 2000,
  47 + Math.sin(index / 9) / 500,
])

test.each([
  ['long', hills],
  ['back by the same street', [...hills, ...hills.toReversed()]],
  ['with places that repeat', hills.flatMap((position) => [position, position])],
  ['of one place', hills.slice(0, 1)],
])('the nearest place on a line that is %s is found without measuring all of it', (_case, path) => {
  const line = buildLineString(path)
  const places = [0, 0.0123, 0.05, 0.2].map((east) => buildPoint(8 + east, 47.0004))
  const exact = places.map((place) => nearestPointOnLine(line, place))

  const measure = jest.mocked(nearestPointOnLine).mockClear()
  places.forEach((place, index) => {
    const { closestPoint, distance } = findNearest(line, place)!
    expect(distance).toBeCloseTo(exact[index]!.distance, 3)
    expect(closestPoint.coordinates[0]).toBeCloseTo(exact[index]!.closestPoint.coordinates[0], 7)
  })
  const lengths = measure.mock.calls.map(([{ coordinates }]) => coordinates.length)
  expect(lengths).toHaveLength(places.length)
  expect(Math.max(...lengths)).toBeLessThan(3)
})
