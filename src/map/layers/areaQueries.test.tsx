/*
 * Checks when the hooks for stops and rental stations in an area ask for data, and what they make
 * of the answer. Stops go through a mocked client, so their arguments can be read from listStops;
 * rental stations reach the simulated platform, whose list of requests is counted. Both share one
 * query cache, which is emptied before each test so that no earlier answer stands in for a
 * request.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { runInAction } from 'mobx'

import type { StopQuery } from '@quillon/api-client/client/stops'

import { ApiClientBuilder, type ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { queryClient } from '@/app-core/queries/queryClient'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useVehicleRentalStationByBbox } from './rental-stations/useVehicleRentalStationByBbox'
import { useAreaStops } from './stops/useAreaStops'

/**
 * Jest lifts mock factories above the imports and lets them use outer variables whose names begin
 * with mock. It is read at each call, so a test can change the focus midway.
 */
let mockIsFocused = true
jest.mock('expo-router', () => ({ useIsFocused: () => mockIsFocused }))

const platform = startPlatform({ world: 'many-ways-to-travel' })
signIn(platform)
const listStops = jest.fn()
jest
  .spyOn(ApiClientBuilder, 'build')
  .mockReturnValue({ stops: { list: listStops } } as unknown as ApiClient)
const regionOf = (span: number) => ({
  latitude: 45.36,
  longitude: -74.2,
  latitudeDelta: span,
  longitudeDelta: span,
})

beforeEach(() => {
  queryClient.clear()
  mockIsFocused = true
  // Emptied in place, as the platform keeps adding to this same array.
  platform.requests.length = 0
})

// A total of 500 just fits the limit and is shown; 501 would leave a stop out, so nothing is. One
// service is sent as serviceId, several as serviceIds.
test.each<[services: string[], total: number, shown: number, asked: StopQuery]>([
  [['a'], 500, 1, { serviceId: 'a' }],
  [['a', 'b'], 501, 0, { serviceIds: ['a', 'b'] }],
])('with the services %j, %i stops', async (services, total, shown, asked) => {
  const servicesMap = new Map(services.map((id) => [id, {} as never]))
  runInAction(() => (ServiceStore.servicesMap = servicesMap))
  const answer = { total, limit: 500, skip: 0, data: [{ id: 'stop' } as never] }
  listStops.mockResolvedValue(answer)

  const { result } = renderHook(() => useAreaStops({ region: regionOf(0.5) }), {
    wrapper: QueryCache,
  })
  await waitFor(() => expect(result.current.data).toHaveLength(shown))
  const area = { searchAreaLatitude: 45.36, searchAreaLatitudeDelta: 0.5, limit: 500 }
  expect(listStops).toHaveBeenLastCalledWith(expect.objectContaining({ ...area, ...asked }))
})

test('stops of a wide area, or of a screen that is not shown, are not asked for', () => {
  // Calls from the tests before would otherwise still count here.
  listStops.mockClear()
  // 0.5 degrees is the widest span allowed, so 0.51 is just too wide.
  renderHook(() => useAreaStops({ region: regionOf(0.51) }), { wrapper: QueryCache })
  mockIsFocused = false
  renderHook(() => useAreaStops(), { wrapper: QueryCache })
  expect(listStops).not.toHaveBeenCalled()
})

test('rental stations come from zoom level 12 on, and anew every minute', async () => {
  const show = (span: number) =>
    renderHook(() => useVehicleRentalStationByBbox({ region: regionOf(span) }), {
      wrapper: QueryCache,
    })
  // A span of 0.2 rounds to zoom level 11 (log2 of 1800 is 10.8), one of 0.1 to 12 (log2 of 3600
  // is 11.8).
  expect(show(0.2).result.current.data).toBeUndefined()
  expect(platform.requests).toHaveLength(0)

  jest.useFakeTimers()
  const near = show(0.1)
  await waitFor(() => expect(near.result.current.data).toHaveLength(3))
  // Waiting under fake timers moves the clock on a little too, hence the margin before the full
  // minute.
  await act(() => jest.advanceTimersByTimeAsync(55_000))
  expect(platform.requests).toHaveLength(1)
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(platform.requests).toHaveLength(2)
  near.unmount()
  jest.useRealTimers()
})
