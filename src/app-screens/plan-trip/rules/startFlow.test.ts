import { getStartFlow, withPickupHere } from './startFlow'

const pickup = { pickupAddress: '1 Main Street', pickupLat: 45, pickupLng: -74 }
const dropoff = { dropoffAddress: '2 Main Street', dropoffLat: 45.1, dropoffLng: -74 }
const plain = { params: {}, isScheduled: false, needsGuide: false, isRepresentative: false }

test.each([
  ['nothing is known', {}, ['Search']],
  ['both ends are known', { params: { ...pickup, ...dropoff } }, ['PickupConfirm']],
  ['half an end is missing', { params: { ...pickup, ...dropoff, dropoffLng: 0 } }, ['Search']],
  [
    'everything is asked',
    { isScheduled: true, needsGuide: true, isRepresentative: true },
    ['Onboarding', 'Representee', 'Time', 'Search'],
  ],
  ['the rider is known', { isRepresentative: true, params: { riderId: 'r' } }, ['Search']],
])('steps when %s', (_case, given, flow) => {
  expect(getStartFlow({ ...plain, ...given })).toEqual(flow)
})

const here = { pickupAddress: 'Current location', pickupLat: 46, pickupLng: -75 }

test.each([
  ['none is given', {}, here],
  ['a whole one is given', pickup, pickup],
  ['only an address is given', { pickupAddress: '1 Main Street' }, here],
])('the pickup when %s', (_case, given, expected) => {
  expect(withPickupHere({ ...dropoff, ...given }, here)).toEqual({ ...dropoff, ...expected })
})
