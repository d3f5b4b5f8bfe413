import { renderHook, waitFor } from '@testing-library/react-native'

import type { TripType } from '@/app-core/routing/tripVocabulary'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useTrip } from './useTrip'

const platform = startPlatform({ world: 'journey-in-5-minutes' })
const { agency } = signIn(platform)

const hasDrawn = (type: TripType, id: string) => {
  const { result } = renderHook(() => useTrip(type, id), { wrapper: QueryCache })
  return waitFor(() => {
    expect(result.current.isOutdated).toBe(true)
    expect(result.current.journey?.legs).not.toHaveLength(0)
  })
}

// An active ride is asked after for as long as it is held.
afterEach(() => {
  RequestStore.clear()
  JourneyStore.clear()
})

test.each([404, 503])('a trip that was just booked shows though a %i hides it', async (status) => {
  const ride = agency.requests.all[0]!
  const journey = agency.journeys.all[0]!
  await RequestStore.keepRequest(ride)
  JourneyStore.follow(journey)
  await platform.spoil({ kind: 'error', status, path: '/v1/requests/*' })
  await platform.spoil({ kind: 'error', status, path: '/v1/journeys/*' })
  await hasDrawn('request', ride.id)
  await hasDrawn('journey', journey.id)
})
