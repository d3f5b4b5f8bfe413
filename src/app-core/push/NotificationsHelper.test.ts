import { pushService } from '@/device/push'
import { startPlatform } from '@/testing/startPlatform'

import { NotificationsHelper } from './NotificationsHelper'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

jest.mock('@/device/push', () => ({
  pushService: {
    isSupported: true,
    isPermitted: jest.fn(async () => false),
    requestPermission: jest.fn(async () => true),
    getToken: async () => 'push-token',
  },
}))
jest.mock('@/device/random-id', () => ({ randomId: () => 'install' }))

const platform = startPlatform()
const getDevices = () =>
  platform.getWorld().agencies[0]!.devices.all.map(({ status, expoToken }) => [status, expoToken])

test('an install is registered once for as long as its rider stays and allows it', async () => {
  AuthenticatorHelper.setUserOrgToken(platform.tokenOf(0))

  await NotificationsHelper.requestPushAndUpdateDeviceInfo()
  await NotificationsHelper.requestPushAndUpdateDeviceInfo()
  expect(getDevices()).toEqual([['active', 'push-token']])

  await NotificationsHelper.archiveDevice()
  expect(getDevices()).toEqual([['inactive', 'push-token']])

  await NotificationsHelper.requestPushAndUpdateDeviceInfo()
  expect(getDevices().map(([status]) => status)).toEqual(['inactive', 'active'])

  jest.mocked(pushService.requestPermission).mockResolvedValueOnce(false)
  await NotificationsHelper.requestPushAndUpdateDeviceInfo()
  expect(getDevices().map(([status]) => status)).toEqual(['inactive', 'inactive'])
})

test('a platform in trouble holds up nobody who leaves', async () => {
  AuthenticatorHelper.setUserOrgToken(platform.tokenOf(0))
  await platform.spoil({ kind: 'error', status: 500 })
  await expect(NotificationsHelper.archiveDevice()).resolves.toBeUndefined()
})
