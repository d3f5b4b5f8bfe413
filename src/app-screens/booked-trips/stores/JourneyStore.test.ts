import type { NewJourney } from '@quillon/api-client/client/journeys'
import type { Point } from '@quillon/geometry/geoJson'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { JourneyStoreClass } from './JourneyStore'

const platform = startPlatform()
const { agency, rider } = signIn(platform)

const here: Point = { type: 'Point', coordinates: [-74.2, 45.36] }
const startTs = Math.floor(Date.now() / 1000) + 600
const endTs = startTs + 1800

const walk: NewJourney = {
  riderId: rider.id,
  createdInterface: 'riderInterface',
  intentType: 'leaveAt',
  requestedTs: startTs,
  requestedStartAddress: '',
  requestedStartLocationName: '',
  requestedStartLocation: here,
  requestedEndAddress: '',
  requestedEndLocationName: '',
  requestedEndLocation: here,
  initialScheduledStartTs: startTs,
  initialScheduledMinStartTs: startTs,
  initialScheduledMaxStartTs: startTs,
  initialScheduledEndTs: endTs,
  initialScheduledMinEndTs: endTs,
  initialScheduledMaxEndTs: endTs,
  scheduledStartTs: startTs,
  scheduledMinStartTs: startTs,
  scheduledMaxStartTs: startTs,
  scheduledEndTs: endTs,
  scheduledMinEndTs: endTs,
  scheduledMaxEndTs: endTs,
  riders: [{ type: 'adult', count: 1 }],
  accessibilityFeatures: [],
  legs: [{ mode: 'walk', duration: 1800, travelDistanceM: 2000, polyline: '' }],
}

beforeEach(async () => {
  await platform.mend()
  agency.journeys.all.forEach((journey) => agency.journeys.remove(journey))
})

test('a booked journey is the active one once it could be read', async () => {
  const store = new JourneyStoreClass()
  await platform.spoil({ kind: 'lost', path: '/v1/journeys/active', times: 1 })
  const journey = await ApiClientBuilder.build().journeyResource.post(walk)
  await store.refreshJourneyData()
  expect(store.activeJourney).toBeUndefined()

  await store.refreshJourneyData()
  expect(store.activeJourney).toEqual(journey)
  expect(store.isActiveRequest(journey)).toBe(true)
})
