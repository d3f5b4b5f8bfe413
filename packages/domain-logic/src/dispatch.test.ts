/*
 * Pins the edges of the duty, dispatch and stop rules, where a changed comparison or order of
 * clamping would alter the answer. Most cases are plain timestamps or durations in seconds, passed
 * straight to the functions without any set-up. The last test runs location inference and grouping
 * together, so it depends on both steps.
 */
import { buildPoint } from '@quillon/geometry/geoJson'

import { RouteStopConstraints } from './constraint'
import { calculateDetourFlexibility, ManualIntervention } from './dispatch'
import { AcceptRejectDutyLogic, DutySemantics, DutyValidation } from './duty'
import { LocationInferringSlotBinCalculator } from './LocationInferringSlotBinCalculator'

test('a duty starts less than five minutes early and lasts two days at most', () => {
  const duty = { startRequestedTs: 10000 }
  // The limit is 10000 - 300 = 9700 and itself counts as too early, so 9701 is the first start
  // allowed.
  expect(DutySemantics.isStartingDutyTooEarly(duty, 9700)).toBe(true)
  expect(DutySemantics.isStartingDutyTooEarly(duty, 9701)).toBe(false)
  expect(DutyValidation.isDurationValid(0, 172800)).toBe(true)
  expect(DutyValidation.isDurationValid(0, 172801)).toBe(false)
})

test.each([
  ['scheduled', 'startLocation', true],
  ['scheduled', 'pickup', false],
  ['inProgress', 'startLocation', false],
  ['inProgress', 'pickup', true],
  ['completed', 'pickup', false],
] as const)('a duty that is %s completes a slot of type %s: %s', (status, type, answer) => {
  expect(DutySemantics.canCompleteSlot({ status }, { type })).toBe(answer)
})

// Each letter is one slot's request. For B, 'AABB' has its first match at 2, after the last other
// slot at 1; 'ABAB' has 1 against 3 - 1 = 2 and fails. Without a match the index is -1, which is
// never greater, so 'A' and '' need no offer.
test.each([
  ['AABB', true],
  ['ABAB', false],
  ['B', true],
  ['A', false],
  ['', false],
])('of the slots %s, request B needs an offer: %s', (requests, answer) => {
  const slots = [...requests].map((requestId) => ({ requestId }))
  expect(AcceptRejectDutyLogic.requiresSendingOffer(slots, 'B')).toBe(answer)
})

// The third case wants 300 seconds, but the cap of 700 - 600 = 100 wins even over the minimum of
// 120. The last one gives 900 * 1.5 - 600 = 750.
test.each<[string, Parameters<typeof calculateDetourFlexibility>, number]>([
  ['a share of the direct way', [false, undefined, 600, 0.5, 120, 1000], 300],
  ['the minimum', [false, undefined, 600, 0.1, 120, 1000], 120],
  ['the cap, even below the minimum', [false, undefined, 600, 0.5, 120, 700], 100],
  ['what the reference leaves', [true, 900, 600, 1.5, 0, undefined], 750],
])('the detour is %s', (_, args, seconds) => {
  expect(calculateDetourFlexibility(...args)).toBe(seconds)
})

test.each([
  ['processing', 'awaitingDispatch', false],
  ['serviceDisruption', 'onHold', true],
  ['accepted', undefined, true],
  ['inProgress', undefined, false],
] as const)('a request %s and %s can be matched by hand: %s', (status, dispatch, answer) => {
  expect(ManualIntervention.canRequestBeForceMatched(status, dispatch)).toBe(answer)
})

test('a route stop has a minute on each side', () => {
  expect(RouteStopConstraints.build(1000)).toEqual({ min: 940, desired: 1000, max: 1060 })
})

test('a start without a place is served at the first stop', () => {
  const scheduledLocation = buildPoint(1, 2)
  // The first slot has no location, so sharing a bin with the pickup proves that the pickup's
  // place was filled in before grouping.
  const slots = [
    { type: 'startLocation', scheduledTs: 0 },
    { type: 'pickup', scheduledTs: 60, scheduledLocation },
  ] as const
  expect(LocationInferringSlotBinCalculator.binByGeohash([])).toEqual([])
  expect(LocationInferringSlotBinCalculator.binByGeohash(slots)).toMatchObject([
    { location: scheduledLocation, slots: [{ type: 'startLocation' }, { type: 'pickup' }] },
  ])
})
