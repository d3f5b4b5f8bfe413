import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'

import { NotificationsHelper } from '@/app-core/push/NotificationsHelper'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { AppVersionHelper } from '@/app-core/version/AppVersionHelper'

import { useUserIntegrityChecker } from './useUserIntegrityChecker'

/** Watches over whoever is signed in, and readies the device for them after each sign-in. */
export const UserIntegrityHandler = observer(function UserIntegrityHandler() {
  const isSignedIn = AuthenticatorHelper.isAuthenticated()
  useUserIntegrityChecker(isSignedIn)

  useEffect(() => {
    if (!isSignedIn) return
    AppVersionHelper.checkIsAppOutdated()
      .then(async () => {
        if (AuthenticatorHelper.userOrgToken) {
          await NotificationsHelper.requestPushAndUpdateDeviceInfo()
        }
      })
      // It is tried again after the next sign-in or start.
      .catch(() => undefined)
  }, [isSignedIn])
  return null
})
