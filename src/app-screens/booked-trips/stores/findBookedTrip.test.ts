import type { NewJourney } from '@quillon/api-client/client/journeys'
import { buildPoint } from '@quillon/geometry/geoJson'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { findBookedJourney, getJourneyTrace } from './findBookedTrip'

const { agency } = signIn(startPlatform({ world: 'journey-in-5-minutes' }))
const journey = agency.journeys.all[0]!
const [ride] = agency.requests.all

/** As it was booked; by default like a journey on foot. */
const find = async (changes: Partial<NewJourney>) => {
  const trace = getJourneyTrace({ ...journey, legs: [], ...changes } as unknown as NewJourney)
  return (await findBookedJourney(ApiClientBuilder.build(), trace))?.id
}
const rideOf = (estimateId: string) => [{ estimateId }] as NewJourney['legs']

test.each<[string, Partial<NewJourney>, boolean]>([
  [
    'its ride, though it leaves later by now',
    { legs: rideOf(ride!.estimateId!), initialScheduledStartTs: 0 },
    true,
  ],
  ['another ride at the same time', { legs: rideOf(journey.id) }, false],
  ['its times and its end', {}, true],
  ['its times, but another end', { requestedEndLocation: buildPoint(0, 0) }, false],
  ['its end, but another start', { initialScheduledStartTs: 0 }, false],
  ['its end, but another arrival', { initialScheduledEndTs: 0 }, false],
])('a journey is looked for by %s', async (_trace, changes, isFound) => {
  expect(await find(changes)).toBe(isFound ? journey.id : undefined)
})

test('a cancelled journey isn’t booked', async () => {
  agency.journeys.change(journey, { cancelledTs: 1 })
  expect(await find({})).toBeUndefined()
})
