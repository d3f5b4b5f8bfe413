import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { cancelTrip } from './cancelTrip'

const platform = startPlatform({ world: 'journey-in-5-minutes' })
const { agency } = signIn(platform)

test('a journey that was booked and cancelled isn’t held as booked any more', async () => {
  const { id } = agency.journeys.all[0]!
  JourneyStore.follow(agency.journeys.get(id)!)
  await cancelTrip('journey', id, { reason: 'other', notes: '' })
  expect(JourneyStore.find(id)).toBeUndefined()
})
