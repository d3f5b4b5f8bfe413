import type {
  OnDemandLeg,
  TimelineJourney,
  TimelineLeg,
} from '@/app-screens/booked-trips/rules/TimelineJourney'
import type { PartiallyStoredService } from '@/app-screens/plan-trip/rules/bookableServices'

import { getRideView, getSetOutTs } from './getRideView'

const nowTs = 1_800_000_000
beforeAll(() => jest.useFakeTimers({ now: nowTs * 1000 }))
afterAll(() => jest.useRealTimers())

const service = { showPickupDropoffWindows: true } as PartiallyStoredService

/** A ride that comes in some seconds, within a quarter of an hour. */
const rideIn = (seconds: number, fields: Partial<OnDemandLeg> = {}) => {
  const ts = nowTs + seconds
  const time = { minTs: ts, ts, maxTs: ts + 900 }
  return {
    status: 'accepted',
    requestedPickupTs: ts,
    estimatedPickupTime: time,
    estimatedDropoffTime: time,
    ...fields,
  } as OnDemandLeg
}

test.each([
  ['far ahead', rideIn(2701), { isPendingWindow: true, showsPickupTime: false }],
  ['within 45 minutes', rideIn(2700), { isPendingWindow: false, showsPickupTime: true }],
  [
    'later than asked for',
    rideIn(600, { requestedPickupTs: nowTs }),
    { isPendingWindow: true, showsPickupTime: true },
  ],
  ['on its way', rideIn(9000, { status: 'inProgress' }), { showsWindows: false }],
  ['cancelled', rideIn(9000, { status: 'cancelled' }), { showsWindows: false, isOngoing: false }],
])('a ride that is %s', (_case, leg, view) => {
  expect(getRideView(leg, service)).toMatchObject(view)
})

test('the driver is shown as the service says, else when another firm sends one', () => {
  const leg = rideIn(0, { isExternallyDispatched: true })
  const hidden = { showDriverProfileToRiders: false } as PartiallyStoredService
  expect([hidden, service, undefined].map((each) => getRideView(leg, each).showsDriver)).toEqual([
    false,
    true,
    true,
  ])
})

test('a ride tells itself whether its time is a window while its service isn’t known', () => {
  const leg = rideIn(0, { showPickupDropoffWindows: true })
  const exact = { showPickupDropoffWindows: false } as PartiallyStoredService
  expect([undefined, exact].map((each) => getRideView(leg, each).showsWindows)).toEqual([
    true,
    false,
  ])
})

const walk = { mode: 'walk' } as TimelineLeg
const walkedTo = (fields: Partial<OnDemandLeg>) => [
  walk,
  rideIn(600, { mode: 'onDemand', showPickupDropoffWindows: true, ...fields }),
]
const exactly = { minTs: nowTs, ts: nowTs, maxTs: nowTs }

test.each<[string, TimelineLeg[], number]>([
  ['a ride within a window', walkedTo({}), 55],
  ['a ride whose window isn’t told', walkedTo({ showPickupDropoffWindows: false }), 65],
  ['a ride whose time is exact by now', walkedTo({ estimatedPickupTime: exactly }), 65],
  [
    'a ride that is over',
    walkedTo({ status: 'completed', pickupCompletedTs: nowTs } as Partial<OnDemandLeg>),
    65,
  ],
  ['a bus', [walk, { mode: 'bus' } as TimelineLeg], 65],
])('who walks to %s sets out in time', (_case, legs, startTs) => {
  const journey = { legs, scheduledMinStartTs: 55, scheduledStartTs: 65 } as TimelineJourney
  expect(getSetOutTs(journey, new Map())).toBe(startTs)
})
