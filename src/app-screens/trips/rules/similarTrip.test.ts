import { runInAction } from 'mobx'

import type { Organization } from '@quillon/api-client/records/organization'
import { moment } from '@quillon/time/moment'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'

import { buildSimilarTrip, getNewPickupTime } from './similarTrip'

/** Where it is another day than on most devices, and half an hour off their clocks. */
const timezone = 'Pacific/Marquesas'
const at = (hour: number, minute = 0) => moment.tz([2026, 5, 10, hour, minute], timezone).unix()
const yesterday = 24 * 3600
const trip = { scheduledStartTs: at(20, 15) - yesterday, scheduledEndTs: at(22) }

beforeAll(() =>
  runInAction(() => {
    AuthenticatorHelper.organization = { timezone } as Organization
  }),
)

test.each([
  ['again, before its time of day', false, at(7), at(20, 15)],
  ['again, after it', false, at(21, 30), at(21, 30)],
  ['back, before the arrival', true, at(21), at(23)],
  ['back, long after it', true, at(23, 30), at(23, 30)],
])('%s', (_case, isReturn, nowTs, pickupTs) => {
  expect(getNewPickupTime(trip, isReturn, nowTs)).toBe(pickupTs)
})

test('a journey whose record names nobody is booked again with the usual party', () => {
  const place = { type: 'Point', coordinates: [-74.2, 45.36] }
  const places = { requestedStartLocation: place, requestedEndLocation: place }
  const journey = { ...trip, ...places, riders: [] } as unknown as TimelineJourney
  expect(buildSimilarTrip(journey, false, at(7)).riders).toBeUndefined()
})
