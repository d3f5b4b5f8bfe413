import { buildPoint } from '@quillon/geometry/geoJson'

import { getFavoriteLabel } from './favoriteLists'

test.each([
  ['Gym', '1 Main Street', 'Gym'],
  [' ', '1 Main Street', '1 Main Street'],
  [null, ' ', '45.500000 -73.600000'],
])('a favourite named %j at %j is called %s', (name, address, label) => {
  const location = buildPoint(-73.6, 45.5)
  expect(getFavoriteLabel({ name, address: address as string, location })).toBe(label)
})
