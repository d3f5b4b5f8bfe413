import { showAlert } from '@/device/alert'
import { appSettings } from '@/device/app-settings'
import { deviceLocation } from '@/device/location'
import type { DevicePosition } from '@/device/location/types'

import { LocationStoreClass } from './LocationStore'

jest.mock('@/device/alert')
jest.mock('@/device/location')
const device = jest.mocked(deviceLocation)

const positionAt = (latitude: number, longitude: number, timestamp = 0) =>
  ({ coords: { latitude, longitude }, timestamp }) as DevicePosition

async function buildStore(permission: { granted: boolean; canAskAgain: boolean }, isOn: boolean) {
  device.getPermission.mockResolvedValue(permission)
  device.requestPermission.mockResolvedValue({ granted: true, canAskAgain: true })
  device.areServicesEnabled.mockResolvedValue(isOn)
  const store = new LocationStoreClass()
  await store.verifyPermissionsAndLocationServices()
  return store
}

const granted = { granted: true, canAskAgain: true }
const undecided = { granted: false, canAskAgain: true }
const denied = { granted: false, canAskAgain: false }

test.each([
  ['granted, switched off', granted, false, { explains: 1, asks: 0 }],
  ['undecided', undecided, true, { explains: 0, asks: 1 }],
  ['denied for good', denied, true, { explains: 1, asks: 0 }],
  ['granted', granted, true, { explains: 0, asks: 0 }],
])('%s: the rider is asked only where the system still asks', async (_case, answer, isOn, told) => {
  jest.clearAllMocks()
  const store = await buildStore(answer, isOn)
  await store.noLocationPermissionAlert()
  expect({
    explains: jest.mocked(showAlert).mock.calls.length,
    asks: device.requestPermission.mock.calls.length,
  }).toEqual(told)
})

test('settings that the app can’t open are explained', async () => {
  jest.clearAllMocks()
  jest.replaceProperty(appSettings, 'canOpen', false)
  await new LocationStoreClass().tryToDirectToAppSettings()
  expect(showAlert).toHaveBeenCalledWith(expect.any(String), expect.any(String), [
    expect.objectContaining({ text: 'Cancel' }),
  ])
})

test('a position that is known is given out only while the app may know it', async () => {
  const store = await buildStore(granted, true)
  store.setCurrentLocation(positionAt(45, -73))
  expect(await store.getCurrentLocationPointWithPermission()).toEqual({
    type: 'Point',
    coordinates: [-73, 45],
  })
  store.setLocationServicesEnabled(false)
  expect(await store.getCurrentLocationPointWithPermission()).toBeNull()
})

test('a fresh position is looked up when no young one is known', async () => {
  const store = await buildStore(granted, true)
  device.getLastKnownPosition.mockResolvedValueOnce(null)
  device.getCurrentPosition.mockResolvedValueOnce(positionAt(1, 2))
  expect(await store.getCurrentLocationWithPermission()).toEqual(positionAt(1, 2))
})

test('a fix at the same place changes nothing, a null one forgets the place', () => {
  const store = new LocationStoreClass()
  const first = positionAt(45, -73)
  store.setCurrentLocation(first)
  store.setCurrentLocation(positionAt(45, -73, 5000))
  expect(store.currentLocation).toBe(first)
  store.setCurrentLocation(null)
  expect(store.currentLocation).toBeNull()
})

test('an answer that fails leaves the earlier one', async () => {
  const store = await buildStore(granted, true)
  device.getPermission.mockRejectedValueOnce(new Error('busy'))
  device.areServicesEnabled.mockRejectedValueOnce(new Error('busy'))
  await store.verifyPermissionsAndLocationServices()
  expect([store.isGranted(), store.isLocationServicesEnabled]).toEqual([true, false])
})
