import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { usePathname } from 'expo-router'
import { runInAction } from 'mobx'

import { LocationStore } from '@/app-core/location/LocationStore'
import { routeDismiss, routeTo } from '@/app-core/routing/navigation'
import { deviceLocation } from '@/device/location'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { LocationRequestModalWatcher } from './LocationRequestModalWatcher'
import { ShareLiveLocationScreen } from './ShareLiveLocationScreen'

jest.mock('@/app-core/routing/navigation')
jest.mock('@/device/location')
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  usePathname: jest.fn(() => '/'),
  useFocusEffect: jest.requireActual('react').useEffect,
}))
const device = jest.mocked(deviceLocation)
signIn(startPlatform())

const allow = (granted: boolean, canAskAgain = true, isOn = true) =>
  act(async () =>
    runInAction(() => {
      LocationStore.locationPermissionResult = { granted, canAskAgain }
      LocationStore.isLocationServicesEnabled = isOn
    }),
  )
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  LocationStore.clear()
})
afterEach(() => jest.useRealTimers())

test('a rider without location is asked once, a second after that is known', async () => {
  render(<LocationRequestModalWatcher />)
  await pass(5000)
  expect(routeTo).not.toHaveBeenCalled()

  await allow(false)
  await pass(999)
  expect(routeTo).not.toHaveBeenCalled()
  await pass(1)
  expect(routeTo).toHaveBeenCalledWith('ShareLiveLocationModal')

  await allow(true)
  await allow(false)
  await pass(5000)
  expect(routeTo).toHaveBeenCalledTimes(1)
})

test.each([
  ['the system no longer asks', false, false],
  ['the location is on', true, true],
])('nobody is asked when %s', async (_, granted, canAskAgain) => {
  render(<LocationRequestModalWatcher />)
  await allow(granted, canAskAgain)
  await pass(5000)
  expect(routeTo).not.toHaveBeenCalled()
})

test('a rider who is still signing in is asked at home', async () => {
  jest.mocked(usePathname).mockReturnValue('/auth/profile')
  const { rerender } = render(<LocationRequestModalWatcher />)
  await allow(false)
  await pass(5000)
  expect(routeTo).not.toHaveBeenCalled()

  jest.mocked(usePathname).mockReturnValue('/')
  rerender(<LocationRequestModalWatcher />)
  await pass(1000)
  expect(routeTo).toHaveBeenCalledTimes(1)
})

test('any answer closes the screen that opened by itself, once', async () => {
  await allow(false)
  device.requestPermission.mockResolvedValue({ granted: false, canAskAgain: false })
  device.getPermission.mockResolvedValue({ granted: false, canAskAgain: false })
  device.areServicesEnabled.mockResolvedValue(true)

  render(<ShareLiveLocationScreen returnTo="/poi" />)
  expect(screen.queryByText('Close')).toBeNull()
  fireEvent.press(screen.getByText('Continue'))
  await pass(0)
  await allow(true)
  expect(jest.mocked(routeDismiss).mock.calls).toEqual([['/poi']])
})

test('who has left the screen before answering stays where they are', async () => {
  await allow(false)
  device.requestPermission.mockResolvedValue({ granted: false, canAskAgain: true })
  const { unmount } = render(<ShareLiveLocationScreen />)
  fireEvent.press(screen.getByText('Continue'))
  unmount()
  await pass(0)
  expect(device.requestPermission).toHaveBeenCalled()
  expect(routeDismiss).not.toHaveBeenCalled()
})

test('one that the rider opened stays until the location is on', async () => {
  await allow(false, false)
  render(<ShareLiveLocationScreen isDismissable />)
  expect(screen.getByText('Close')).toBeTruthy()
  fireEvent.press(screen.getByText('Settings'))
  await pass(0)
  expect(routeDismiss).not.toHaveBeenCalled()

  await allow(true)
  expect(routeDismiss).toHaveBeenCalledTimes(1)
})
