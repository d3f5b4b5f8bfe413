import { act, renderHook, waitFor } from '@testing-library/react-native'

import { Time } from '@quillon/time/Time'
import { DAY } from '@quillon/time/units'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { queryClient } from '@/app-core/queries/queryClient'
import type { FixedLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { QueryCache } from '@/testing/QueryCache'

import { useStopUpdate } from './useStopUpdate'

const getTripUpdates = jest.fn(async () => [{ delay: 1500 }])
jest.spyOn(GtfsClientBuilder, 'build').mockReturnValue({ realtime: { getTripUpdates } } as never)
afterEach(() => {
  queryClient.clear()
  getTripUpdates.mockClear()
})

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
})

test('what befalls a vehicle today says nothing of the same one on another day', async () => {
  getTripUpdates.mockResolvedValue([{ delay: 1500, realtimeState: 'CANCELED' }] as never)
  const startTs = Time.getNowTs() + 600
  const legIn = (days: number) =>
    ({
      tripGtfsId: 'a trip',
      startTs: startTs + days * DAY,
      endTs: startTs + days * DAY,
    }) as FixedLeg
  const { result } = renderHook(
    () => [0, 1, -1].map((days) => useStopUpdate(legIn(days), 'a stop')),
    { wrapper: QueryCache },
  )
  const unknown = { delay: 0, isCancelled: false }
  const cancelled = { delay: 1500, isCancelled: true }
  await waitFor(() => expect(result.current).toEqual([cancelled, unknown, unknown]))
})

const callAt = (dueTs: number, realtimeState = 'UPDATED', delay = 60) => ({
  serviceDay: 0,
  scheduledDeparture: dueTs,
  delay,
  realtimeState,
})

test.each([
  ['the other call of a round trip', -1800, true, 60],
  ['the same trip tomorrow, after the day’s run', DAY, false, 0],
])('what befalls %s isn’t told', async (_case, later, isOwnTold, delay) => {
  const startTs = Time.getNowTs() + 600
  const other = callAt(startTs + later, 'CANCELED')
  getTripUpdates.mockResolvedValue((isOwnTold ? [other, callAt(startTs)] : [other]) as never)
  const leg = { tripGtfsId: 'a trip', startTs, endTs: startTs + 600 } as FixedLeg
  const { result } = renderHook(() => useStopUpdate(leg, 'a stop'), { wrapper: QueryCache })
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  expect(getTripUpdates).toHaveBeenCalled()
  expect(result.current).toEqual({ delay, isCancelled: false })
})

test('a late bus of a round trip is asked about until it comes, though its earlier call is over', async () => {
  jest.useFakeTimers()
  const endTs = Time.getNowTs() - 60
  const earlier = callAt(endTs - 1800, 'UPDATED', 0)
  const late = callAt(endTs, 'UPDATED', 1500)
  getTripUpdates.mockResolvedValue([earlier, late] as never)
  const leg = { tripGtfsId: 'a late round trip', startTs: endTs - 600, endTs } as FixedLeg
  renderHook(() => useStopUpdate(leg, 'a stop', endTs), { wrapper: QueryCache })
  await act(() => jest.advanceTimersByTimeAsync(50_000))
  expect(getTripUpdates.mock.calls.length).toBeGreaterThan(1)
  jest.useRealTimers()
})
