import { buildPolygon, GeoJsonUtils, geoJsonCoordinateSchema, pointSchema } from './index'
import { toLatLongString, VehicleClassMaxWeight, type Position } from './index'

const ringThatEndsAt = (start: Position, end: Position) =>
  [[start, [1, 1], [2, 0], end]] as Position[][]

describe('a polygon', () => {
  test('ends its rings in the cell where they start', () => {
    const coordinates = ringThatEndsAt([-73.5, 45.5], [-73.4999999, 45.5])
    expect(buildPolygon(coordinates)).toEqual({ type: 'Polygon', coordinates })
    expect(buildPolygon([[]]).coordinates).toEqual([[]])
  })

  test('is refused when its ends lie on two sides of a cell edge, however near', () => {
    const coordinates = ringThatEndsAt([0, 0], [0, 1e-7])
    expect(() => buildPolygon(coordinates)).toThrow(
      expect.objectContaining({
        name: 'BadArgumentsError',
        message:
          'Every face in a GeoJSON polygon must have the first point equal to the last point ' +
          '(first: {"type":"Point","coordinates":[0,0]}, last: {"type":"Point","coordinates":[0,1e-7]})',
        metadata: { coordinates },
      }),
    )
  })
})

test('schemas take pairs of numbers and exact kinds', () => {
  const accepts = (value: unknown) => geoJsonCoordinateSchema.safeParse(value).success
  expect(
    [
      [2.35, 48.85],
      [2.35, 48.85, 30],
      ['2.35', 48.85],
    ].map(accepts),
  ).toEqual([true, false, false])
  expect(pointSchema.safeParse({ type: 'point', coordinates: [2.35, 48.85] }).success).toBe(false)
})

test('features and geometries are told by their kind and contents', () => {
  expect(GeoJsonUtils.isFeature({ type: 'Feature', geometry: null })).toBe(true)
  expect(GeoJsonUtils.isFeature({ type: 'Feature' })).toBe(false)
  expect(GeoJsonUtils.isValidGeometry({ type: 'MultiPolygon', coordinates: [] })).toBe(true)
  expect(GeoJsonUtils.isValidGeometry({ type: 'GeometryCollection', coordinates: [] })).toBe(false)
})

test('a point reads latitude first, and says what it lacks', () => {
  expect(toLatLongString({ coordinates: [2.35, 48.85] })).toBe('(48.85,2.35)')
  expect(toLatLongString({ coordinates: [2.35] })).toBe('([missing latitude],2.35)')
  expect(toLatLongString()).toBe('([missing latitude],[missing longitude])')
})

test('a weight leads back to its vehicle class', () => {
  expect(VehicleClassMaxWeight[VehicleClassMaxWeight.Car]).toBe('Car')
})
