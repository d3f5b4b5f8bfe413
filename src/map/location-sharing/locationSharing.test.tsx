import { act, render } from '@testing-library/react-native'
import { runInAction } from 'mobx'
import { AppState } from 'react-native'

import { RiderAppClientBuilder } from '@/app-core/clients/RiderAppClientBuilder'
import { LocationStore } from '@/app-core/location/LocationStore'
import { recordingReporter } from '@/app-core/logging/SentryHelper'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import type { DevicePosition } from '@/device/location/types'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { LocationShareHandler } from './LocationShareHandler'

const platform = startPlatform({ world: 'ride-arriving-in-4-minutes' })
const { rider } = signIn(platform)
const post = jest.fn()
jest
  .spyOn(RiderAppClientBuilder, 'build')
  .mockReturnValue({ rider: { location: { post } } } as never)

const stand = (latitude: number, coords: Partial<DevicePosition['coords']> = {}) =>
  act(async () =>
    LocationStore.setCurrentLocation({
      coords: { latitude, longitude: 8, speed: null, accuracy: 5, ...coords },
      timestamp: 1000,
    } as DevicePosition),
  )
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

const open = () =>
  render(
    <QueryCache>
      <LocationShareHandler />
    </QueryCache>,
  )

beforeEach(async () => {
  post.mockReset().mockResolvedValue({ status: 200, body: {} })
  await RequestStore.refreshData()
  jest.useFakeTimers()
  runInAction(() => {
    LocationStore.isLocationServicesEnabled = true
    LocationStore.locationPermissionResult = { granted: true, canAskAgain: true }
    LocationStore.isLocationSharingEnabled = true
  })
  AuthenticatorHelper.setRider({ ...rider })
  await stand(47)
})
afterEach(() => {
  AppState.currentState = 'active'
  jest.useRealTimers()
  RequestStore.clear()
})

test('a position is told at once, then about every third', async () => {
  open()
  await pass(0)
  const requestId = RequestStore.activeRequest!.id
  const body = { location: { lat: 47, lng: 8 }, timestamp: 1000, accuracy: 5 }
  expect(post.mock.calls).toEqual([[{ params: { requestId }, body }]])

  for (const latitude of [47.1, 47.2, 47.3]) {
    await pass(5)
    await stand(latitude, { speed: -1 })
  }
  expect(post).toHaveBeenCalledTimes(2)
  expect(post.mock.calls[1][0].body).toEqual({ ...body, location: { lat: 47.3, lng: 8 } })
})

test('a failed message is repeated after 15 seconds, also of a rider who stands still', async () => {
  post.mockRejectedValueOnce(new Error('no network'))
  recordingReporter.events.length = 0
  open()
  await pass(14)
  expect(post).toHaveBeenCalledTimes(1)
  expect(recordingReporter.events).toHaveLength(1)
  await pass(1)
  expect(post).toHaveBeenCalledTimes(2)
})

test('the driver has come: sharing ends also when the platform can’t be asked any more', async () => {
  open()
  RequestStore.activeRequestPoller.stop()
  await pass(5 * 60)
  post.mockClear()
  await pass(60)
  expect(post).not.toHaveBeenCalled()
})

test.each([
  ['the rider chose not to', () => LocationStore.setIsLocationSharingEnabled(false)],
  ['the location is off', () => LocationStore.setLocationServicesEnabled(false)],
  ['the rider has no last name', () => AuthenticatorHelper.setRider({ ...rider, lastName: '' })],
  ['the ride has ended', () => RequestStore.clear()],
  ['the app is hidden', () => void (AppState.currentState = 'background')],
])('nothing is shared when %s', async (_, change) => {
  open()
  await pass(0)
  post.mockClear()
  act(change)
  await pass(60)
  expect(post).not.toHaveBeenCalled()
})
