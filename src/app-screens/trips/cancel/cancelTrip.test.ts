import { renderHook, waitFor } from '@testing-library/react-native'

import { HOUR } from '@quillon/time/units'

import { TripType } from '@/app-core/routing/tripVocabulary'
import { useGetTrip } from '@/app-screens/booked-trips/queries/useGetTrip'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'
import { addJourney, addRide } from '@/testing/worldRecords'

import { cancelTrip } from './cancelTrip'

const platform = startPlatform({ world: 'journey-in-5-minutes' })
const { agency, rider } = signIn(platform)

test('a journey that was booked and cancelled isn’t held as booked any more', async () => {
  const { id } = agency.journeys.all[0]!
  JourneyStore.follow(agency.journeys.get(id)!)
  await cancelTrip('journey', id, { reason: 'other', notes: '' })
  expect(JourneyStore.find(id)).toBeUndefined()
})

const trip = { from: 'Sports Arena', to: 'Harbour Books' }

test.each([
  [
    TripType.Request,
    () => addRide(platform.getWorld(), agency, rider, { ...trip, pickupIn: HOUR }),
  ],
  [
    TripType.Journey,
    () => addJourney(platform.getWorld(), agency, rider, { ...trip, startIn: HOUR }),
  ],
])('a cancelled %s is told as such, though it can’t be read again', async (type, book) => {
  const { id } = book()
  const { result } = renderHook(() => useGetTrip(type, id), { wrapper: QueryCache })
  await waitFor(() => expect(result.current.data?.cancelledTs).toBeNull())
  await platform.spoil({ kind: 'error', status: 404, method: 'GET', path: `/v1/${type}s/*` })
  await cancelTrip(type, id, { reason: 'other', notes: '' })
  await waitFor(() => expect(result.current.data?.cancelledTs).toEqual(expect.any(Number)))
})
