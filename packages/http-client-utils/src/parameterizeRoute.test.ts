/*
 * Checks that UUIDs become `:id` anywhere, but five hex digits become `:orgId` only at index 1.
 */
import { parameterizeRoute } from './parameterizeRoute'

const id = '0B9A1C2D-3e4f-4a5b-8c6d-7e8f9a0b1c2d'

test.each([
  [`/A1b2c/trips/${id}`, '/:orgId/trips/:id'],
  [`${id}/x/a1b2c`, ':id/x/a1b2c'],
  ['/a1b2c3/a1b2c', '/a1b2c3/a1b2c'],
  ['a1b2c', 'a1b2c'],
])('%s is the route %s', (path, route) => {
  expect(parameterizeRoute(path)).toBe(route)
})
