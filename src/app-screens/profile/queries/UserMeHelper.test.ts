import { runInAction } from 'mobx'

import { HostStore } from '@/app-core/clients/HostStore'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { startPlatform } from '@/testing/startPlatform'

import { UserMeHelper } from './UserMeHelper'

const platform = startPlatform()
const { organization } = platform.getWorld().agencies[0]!

beforeEach(async () => {
  AuthenticatorHelper.setRegionalHost(HostStore.getHost())
  AuthenticatorHelper.setUserOrgToken(platform.tokenOf())
  await AuthenticatorHelper.fetchUserData()
  runInAction(() => {
    AuthenticatorHelper.organization = {
      ...organization,
      featureFlags: ['disableUpdatingDefaultProfileFields', 'disableRiderAppPhotoEditing'],
    }
  })
  platform.requests.length = 0
})

test('where names are locked, one can be repeated or first given, and others can’t be taken', async () => {
  await UserMeHelper.updateUserProfile({ firstName: 'Robin', lastName: '' })
  expect(AuthenticatorHelper.getRider().lastName).toBe('')
  await UserMeHelper.updateUserProfile({ lastName: 'Hale' })
  platform.requests.length = 0

  await expect(UserMeHelper.updateUserProfile({ lastName: 'Moss' })).rejects.toMatchObject({
    cause: 'DisableUpdatingDefaultProfileFields',
  })
  const photo = { uri: 'file:photo.jpg', name: 'photo.jpg', type: 'multipart/form-data' }
  await expect(UserMeHelper.updateUserProfile({}, photo)).rejects.toMatchObject({
    cause: 'DisablePhotoEditingFeatureFlagEnabled',
  })
  expect(platform.requests).toEqual([])
})

test('an answer without the record leaves the rider as it was', async () => {
  const rider = AuthenticatorHelper.getRider()
  await platform.spoil({ kind: 'empty', method: 'PATCH', times: 1 })
  await expect(UserMeHelper.updateUserProfile({ lastName: 'Hale' })).rejects.toThrow()
  expect(AuthenticatorHelper.getRider()).toEqual(rider)
})

test('a profile that is saved while its rider leaves is not the next one’s', async () => {
  const saving = UserMeHelper.updateUserProfile({ email: 'robin@example.com' })
  AuthenticatorHelper.clear()
  await saving
  expect(AuthenticatorHelper.rider).toBeNull()
})
