/*
 * Checks when recurring trips can form a group, and which message explains a refusal. `trip`
 * builds identical trips that would pass, so a case shows only the fields that matter to it.
 */
import { buildPoint } from '@quillon/geometry/geoJson'

import { TripGroupValidator, type GroupedRecurrence } from './tripGroup'

const trip = (changes: Partial<GroupedRecurrence> = {}): GroupedRecurrence => ({
  serviceId: 's1',
  outboundTime: 28800,
  outboundTimeIntent: 'leaveAt',
  inboundTime: 61200,
  inboundTimeIntent: 'leaveAt',
  requestedPickupLocation: buildPoint(0, 0),
  requestedDropoffLocation: buildPoint(1, 1),
  ...changes,
})
const elsewhere = buildPoint(2, 2)

// 29100 - 28800 is 300 seconds, exactly the limit, which still passes. Those trips share both
// ends, and the pickup is reported because it is tried first.
test.each([
  ['a pickup up to five minutes apart', [trip(), trip({ outboundTime: 29100 })], 'pickup'],
  ['a drop-off', [trip(), trip({ requestedPickupLocation: elsewhere })], 'dropoff'],
])('trips share %s', (_, recurrences, sharedSlot) => {
  expect(TripGroupValidator.validateFeasibility(recurrences, 'outbound')).toEqual({
    isFeasible: true,
    sharedSlot,
  })
})

test('the way back starts at the drop-off', () => {
  // Only the outbound pickups differ. Inbound, that place is the drop-off, so the two answers
  // swap.
  const recurrences = [trip(), trip({ requestedPickupLocation: elsewhere })]
  expect(TripGroupValidator.validateForPickup(recurrences, 'inbound')).toBe(true)
  expect(TripGroupValidator.validateForDropoff(recurrences, 'inbound')).toBe(false)
})

const mismatch = 'Location or time mismatch on both pickup and dropoff.'
// The second case breaks two rules at once, which fixes the order of the checks: the missing
// return is reported before the services. 29101 is one second over the limit.
test.each([
  ['none', [], 'outbound', 'No recurrences provided'],
  [
    'one without a return, whatever its service',
    [trip(), trip({ inboundTime: null, serviceId: 's2' })],
    'inbound',
    'Recurrence does not have an inbound time',
  ],
  ['two services', [trip(), trip({ serviceId: 's2' })], 'outbound', "Services don't match"],
  ['times too far apart', [trip(), trip({ outboundTime: 29101 })], 'outbound', mismatch],
  ['different intents', [trip(), trip({ outboundTimeIntent: 'arriveBy' })], 'outbound', mismatch],
] as const)('%s: no group', (_, recurrences, direction, message) => {
  expect(TripGroupValidator.validateFeasibility(recurrences, direction)).toEqual({
    isFeasible: false,
    message,
  })
})

test('a shared pickup is no help when only the drop-off counts', () => {
  const recurrences = [trip(), trip({ requestedDropoffLocation: elsewhere })]
  expect(TripGroupValidator.validateFeasibility(recurrences, 'outbound', false)).toMatchObject({
    message: mismatch,
  })
})
