import { Redirect } from 'expo-router'
import { useState, type ReactElement } from 'react'

import { isRouterReady } from '@/app-core/routing/routerReadiness'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { historyButtons } from '@/device/history-buttons'

/**
 * Stands around the screens of a sign-in, which end the present session. The app may lead there, but
 * an address or the browser's back button leaves a signed-in rider at home.
 */
export function OpenedFromInside({ children }: { children: ReactElement }) {
  const [isRefused] = useState(() => {
    const isFromOutside = !isRouterReady() || historyButtons.arePressed()
    const isSignedIn =
      AuthenticatorHelper.isAuthenticated() && !AuthenticatorHelper.isPhoneNumberDue()
    return isFromOutside && isSignedIn
  })
  return isRefused ? <Redirect href="/" /> : children
}
