import { renderHook, waitFor } from '@testing-library/react-native'

import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useTrip } from './useTrip'

const platform = startPlatform({ world: 'many-trips' })
const { agency } = signIn(platform)

// An active ride is asked after for as long as it is held.
afterEach(() => RequestStore.clear())

test.each([404, 503])('a ride that was just booked shows though a %i hides it', async (status) => {
  const ride = agency.requests.all.find((request) => request.status === 'accepted')!
  await RequestStore.keepRequest(ride)
  await platform.spoil({ kind: 'error', status, path: '/v1/requests/*' })
  const { result } = renderHook(() => useTrip('request', ride.id), { wrapper: QueryCache })
  await waitFor(() => expect(result.current.isOutdated).toBe(true))
  expect(result.current.journey?.legs).not.toHaveLength(0)
})
