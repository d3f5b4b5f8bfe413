import { renderHook, waitFor } from '@testing-library/react-native'

import { Time } from '@quillon/time/Time'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { queryClient } from '@/app-core/queries/queryClient'
import type { FixedLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { QueryCache } from '@/testing/QueryCache'

import { useStopUpdate } from './useStopUpdate'

const getTripUpdates = jest.fn(async () => [{ delay: 1500 }])
jest.spyOn(GtfsClientBuilder, 'build').mockReturnValue({ realtime: { getTripUpdates } } as never)
afterEach(() => queryClient.clear())

test.each([
  ['is under way', -60, 1500],
  ['should have arrived while the app was closed', 1200, 1500],
  ['arrived hours ago', 7200, 0],
])('the delay of a vehicle that %s', async (_case, sinceEnd, delay) => {
  const endTs = Time.getNowTs() - sinceEnd
  const leg = { tripGtfsId: 'a trip', startTs: endTs - 600, endTs } as FixedLeg
  const { result } = renderHook(() => useStopUpdate(leg, 'a stop'), { wrapper: QueryCache })
  await waitFor(() => expect(result.current.delay).toBe(delay))
  expect(getTripUpdates).toHaveBeenCalledTimes(delay ? 1 : 0)
  getTripUpdates.mockClear()
})
