import { findTripToOpen } from './findTripToOpen'

const now = 1_800_000_000
const inMinutes = (minutes: number) => now + minutes * 60

const request = {
  id: 'r1',
  scheduledPickupTs: inMinutes(9),
  requestedPickupTs: inMinutes(20),
  estimateId: 'e1',
}
const journey = { id: 'j1', legs: [{ estimateId: undefined }, { estimateId: 'e1' }] }

test.each([
  ['a pickup in 9 minutes', { request }, { type: 'request', id: 'r1' }],
  [
    'one in 11 minutes',
    { request: { ...request, scheduledPickupTs: inMinutes(11) }, journey },
    undefined,
  ],
  [
    'one that has no schedule yet',
    { request: { ...request, scheduledPickupTs: null, requestedPickupTs: inMinutes(10) } },
    { type: 'request', id: 'r1' },
  ],
  ['a ride that is a leg of the journey', { request, journey }, { type: 'journey', id: 'j1' }],
  [
    'a ride beside the journey',
    { request: { ...request, estimateId: 'e2' }, journey },
    { type: 'request', id: 'r1' },
  ],
  ['a journey alone', { journey }, { type: 'journey', id: 'j1' }],
  ['nothing', {}, undefined],
])('%s', (_case, trips, opened) => {
  expect(findTripToOpen(trips, now)).toEqual(opened)
})
