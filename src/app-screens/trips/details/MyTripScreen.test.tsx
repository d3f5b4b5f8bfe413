import { renderRouter, screen, waitFor } from 'expo-router/testing-library'

import { TripType } from '@/app-core/routing/tripVocabulary'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { MyTripScreen } from './MyTripScreen'

jest.mock('@/device/map-view', () => jest.requireActual('@/testing/mapView'))
jest.mock('./MyTripMap', () => ({ MyTripMap: 'Map' }))

const platform = startPlatform({ world: 'ride-arriving-in-4-minutes' })
const { agency } = signIn(platform)
const ride = agency.requests.all.at(-1)!

test('who travels can be changed until the pickup, and of a ride that is deleted nothing stays', async () => {
  renderRouter({
    index: () => (
      <QueryCache>
        <MyTripScreen type={TripType.Request} id={ride.id} />
      </QueryCache>
    ),
  })
  await screen.findByText('Change')
  platform.getWorld().clock.advance(8 * 60)
  await waitFor(() => expect(screen.queryByText('Change')).not.toBeOnTheScreen(), {
    timeout: 10_000,
  })
  expect(ride.status).toBe('inProgress')

  expect(screen.getByText('Book Again')).toBeOnTheScreen()
  agency.requests.remove(ride)
  await waitFor(() => expect(screen.queryByText('Book Again')).not.toBeOnTheScreen(), {
    timeout: 10_000,
  })
})
