import { getNextStep, getStartFlow } from './bookingSteps'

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

test.each<[string, ...Parameters<typeof getNextStep>, string]>([
  ['the start', null, { flow: ['Time', 'Search'] }, 'Time'],
  ['the search', 'Search', { flow: [] }, 'PickupConfirm'],
  ['another search with the same pickup', 'Search', { isPickupConfirmed: true }, 'Options'],
  ['a search that an address puts before the time', 'Search', { flow: ['Time'] }, 'Time'],
  ['the time after that', 'Time', { flow: [] }, 'PickupConfirm'],
  ['the pickup', 'PickupConfirm', { isPickupConfirmed: true }, 'Options'],
  ['the options', 'Options', {}, 'Confirm'],
  ['the options where there are questions', 'Options', { hasQuestions: true }, 'CustomFields'],
  ['the questions', 'CustomFields', {}, 'Confirm'],
])('the step after %s', (_case, done, progress, next) => {
  expect(getNextStep(done, progress)).toBe(next)
})
