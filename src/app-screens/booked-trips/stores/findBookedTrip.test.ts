import { buildPoint } from '@quillon/geometry/geoJson'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { findBookedJourney, type JourneyTrace } from './findBookedTrip'

const { agency } = signIn(startPlatform({ world: 'journey-in-5-minutes' }))
const journey = agency.journeys.all[0]!
const [ride] = agency.requests.all

/** As a journey on foot is known. */
const alike: JourneyTrace = {
  riderId: journey.riderId,
  initialScheduledStartTs: journey.initialScheduledStartTs,
  initialScheduledEndTs: journey.initialScheduledEndTs,
  requestedEndLocation: journey.requestedEndLocation,
}

const find = async (trace: JourneyTrace) =>
  (await findBookedJourney(ApiClientBuilder.build(), trace))?.id

test.each<[string, Partial<JourneyTrace>, boolean]>([
  [
    'its ride, though it leaves later by now',
    { estimateId: ride!.estimateId!, initialScheduledStartTs: 0 },
    true,
  ],
  ['another ride at the same time', { estimateId: journey.id }, false],
  ['its times and its end', {}, true],
  ['its times, but another end', { requestedEndLocation: buildPoint(0, 0) }, false],
  ['its end, but another start', { initialScheduledStartTs: 0 }, false],
  ['its end, but another arrival', { initialScheduledEndTs: 0 }, false],
])('a journey is looked for by %s', async (_trace, changes, isFound) => {
  expect(await find({ ...alike, ...changes })).toBe(isFound ? journey.id : undefined)
})

test('a cancelled journey isn’t booked', async () => {
  agency.journeys.change(journey, { cancelledTs: 1 })
  expect(await find(alike)).toBeUndefined()
})
