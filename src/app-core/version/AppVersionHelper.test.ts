import { showAlert } from '@/device/alert'
import { startPlatform } from '@/testing/startPlatform'

import { AppVersionHelper } from './AppVersionHelper'
import { Constants } from '../configuration/Constants'

jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }))

const platform = startPlatform()

test.each([
  ['4.4.1', false],
  ['4.5.0-beta', true],
  ['4.10.0', true],
  ['', false],
  ['4.5', false],
])('a platform that works from %s on: outdated %s', async (minVersion, isOutdated) => {
  expect(Constants.APP_VERSION).toBe('4.4.1')
  platform.getWorld().minVersion = minVersion
  expect(await AppVersionHelper.isAppOutdated()).toBe(isOutdated)
})

test('one alert at a time tells it, and comes again after it was closed', async () => {
  platform.getWorld().minVersion = '5.0.0'
  const check = () => AppVersionHelper.checkIsAppOutdated()
  await Promise.all([check(), check()])
  expect(showAlert).toHaveBeenCalledTimes(1)

  const [title, , [button] = []] = jest.mocked(showAlert).mock.lastCall!
  expect([title, button?.text]).toEqual(['Update Needed', 'OK'])
  button?.onPress?.()
  await check()
  expect(showAlert).toHaveBeenCalledTimes(2)
})
