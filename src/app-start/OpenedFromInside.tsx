import { Redirect } from 'expo-router'
import { useState, type ReactElement } from 'react'

import { isRouterReady } from '@/app-core/routing/routerReadiness'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/**
 * Stands around the screens of a sign-in, which end the present session. The app may lead there, but
 * an address that opens it leaves a signed-in rider at home.
 */
export function OpenedFromInside({ children }: { children: ReactElement }) {
  const [isRefused] = useState(() => !isRouterReady() && AuthenticatorHelper.isAuthenticated())
  return isRefused ? <Redirect href="/" /> : children
}
