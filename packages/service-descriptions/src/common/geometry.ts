/*
 * Nests one bounded number into positions, lines and points, each object fixing its kind through a
 * one-value `type`, with nullable variants beside the plain ones.
 */
import { anyOf, choice, closed, list, nullable, num, open, str } from '../builders/schemas'

const degrees = num({ min: -180, max: 180 })
const position = list(degrees, { min: 2, max: 2 })
/**
 * From the inside out: pairs of numbers without degree bounds, at least two pairs to a ring, at
 * least one ring.
 */
const rings = list(list(list(num(), { min: 2, max: 2 }), { min: 2 }), { min: 1 })

export const point = closed({
  'type*': choice(['Point']),
  'coordinates*': list(degrees, { min: 2, max: 2 }, 'longitude, then latitude'),
})

export const lineString = closed({
  'coordinates*': list(position, { min: 1 }),
  'type*': choice(['LineString']),
})

const polygonFields = {
  'type*': choice(['Polygon'], { default: 'Polygon' }),
  'coordinates*': rings,
}
export const polygon = closed(polygonFields)
export const nullablePolygon = closed(polygonFields, { nullable })

/**
 * Here `coordinates` may itself be null, a text or a list of any length.
 */
export const nullablePoint = closed(
  {
    'type*': choice(['Point']),
    'coordinates*': anyOf(str({ nullable }), list(num(), { nullable }, 'longitude, then latitude')),
  },
  { nullable, title: 'Point (nullable)' },
)

/**
 * Open, so further fields pass; it needs two positions where `lineString` takes one.
 */
export const nullableLine = open(
  {
    'type*': choice(['LineString'], { default: 'LineString' }),
    'coordinates*': list(position, { min: 2 }),
  },
  { nullable, title: 'LineString (nullable)' },
)
