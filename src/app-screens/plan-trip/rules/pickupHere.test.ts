import { withPickupHere } from './pickupHere'

const pickup = { pickupAddress: '1 Main Street', pickupLat: 45, pickupLng: -74 }
const dropoff = { dropoffAddress: '2 Main Street', dropoffLat: 45.1, dropoffLng: -74 }
const here = { pickupAddress: 'Current location', pickupLat: 46, pickupLng: -75 }

test.each([
  ['none is given', {}, here],
  ['a whole one is given', pickup, pickup],
  [
    'only an address is given',
    { pickupAddress: '1 Main Street' },
    { pickupAddress: '1 Main Street' },
  ],
  ['only a position is given', { pickupLat: 45, pickupLng: -74 }, here],
])('the pickup when %s', (_case, given, expected) => {
  expect(withPickupHere({ ...dropoff, ...given }, here)).toEqual({ ...dropoff, ...expected })
})
