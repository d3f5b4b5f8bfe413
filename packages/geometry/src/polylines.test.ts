import {
  ArcBuilder,
  Bearing,
  buildLineString,
  buildPoint,
  GeographyComparison,
  PolylineUtils,
} from './index'
import { Geography, type Position } from './index'

test('encoded polylines are read latitude first', () => {
  const text = '_p~iF~ps|U_ulLnnqC_mqNvxq`@'
  const line = PolylineUtils.decodePolyline(text)
  expect(line.coordinates).toEqual([
    [-120.2, 38.5],
    [-120.95, 40.7],
    [-126.453, 43.252],
  ])
  expect(PolylineUtils.encodeLineString(line)).toBe(text)
})

describe('an arc', () => {
  const from = buildPoint(-73.5, 45.5)

  test('is straight for a few steps', () => {
    expect(ArcBuilder.buildArc(from, Geography.destination(from, 44, 0)).coordinates).toHaveLength(
      2,
    )
  })

  test('bends west along a meridian, and north otherwise', () => {
    const along = ArcBuilder.buildArc(from, buildPoint(-73.5, 45.52698)).coordinates
    expect(along).toHaveLength(51)
    expect(along[25]?.[0]).toBeCloseTo(-73.50525, 5)

    const across = ArcBuilder.buildArc(buildPoint(-73.49, 45.5), from).coordinates
    expect(across[25]?.[1]).toBeCloseTo(45.50025, 5)
    expect([across[0], across[50]]).toEqual([[-73.49, 45.5], from.coordinates])
  })
})

describe('a bearing', () => {
  test.each([
    [180, 180],
    [-180, 180],
    [190, -170],
    [-190, 170],
    [720, 0],
  ])('of %i degrees is one of %i', (angle, normalized) => {
    expect(Bearing.normalize(angle)).toBe(normalized)
  })

  test.each([
    ['north', 0, 1, 0],
    ['east', 1, 0, 90],
    ['south', 0, -1, 180],
    ['west', -1, 0, -90],
  ])('due %s', (_, longitude, latitude, angle) => {
    const target = buildPoint(longitude, latitude)
    expect(Bearing.fromPoints(buildPoint(0, 0), target).angleDegrees).toBeCloseTo(angle)
  })

  test('is similar to one across south', () => {
    expect(Bearing.areSimilar(179, -179)).toBe(true)
    expect(Bearing.areSimilar(0, 6)).toBe(false)
    expect(Bearing.areSimilar(0, 6, 10)).toBe(true)
  })
})

describe('two lines', () => {
  const street = (positions: Position[]) => buildLineString(positions)
  const whole = street([
    [0, 0],
    [0.01, 0],
    [0.02, 0.001],
    [0.03, 0.001],
  ])
  const middle = street([
    [0.01, 0],
    [0.02, 0.001],
  ])
  const compare = (lineB: typeof whole, lengthToleranceMeters: number) =>
    GeographyComparison.areLineStringsApproximatelyEqualWithReason({
      lineA: whole,
      lineB,
      bufferToleranceMeters: 20,
      lengthToleranceMeters,
    })

  test('are equal but for the last digits', () => {
    const [first, ...rest] = whole.coordinates
    expect(compare(street([[first![0] + 1e-7, 0], ...rest]), 0)).toEqual({ areEqual: true })
  })

  test('are about equal when one is a part of the other, as far as lengths may differ', () => {
    expect(compare(middle, 5000)).toEqual({ areEqual: true })
    expect(compare(middle, 500)).toMatchObject({
      areEqual: false,
      reason: 'Polylines have different total lengths',
    })
  })

  test('differ when they run apart', () => {
    const detour = street([
      [0, 0],
      [0.015, 0.004],
      [0.03, 0.001],
    ])
    expect(compare(detour, 5000)).toMatchObject({
      reason: 'Shorter polyline is not within the buffer of the longer sliced polyline',
    })
  })
})
