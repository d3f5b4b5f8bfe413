import { Redirect } from 'expo-router'
import { useState, type ReactElement } from 'react'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/**
 * Leads whoever opens the address of an account's screen without a session to the organisation list.
 * A later sign-out leaves the screen by itself.
 */
export function SignedInOnly({ children }: { children: ReactElement }) {
  const [isSignedIn] = useState(() => AuthenticatorHelper.rider !== null)
  return isSignedIn ? children : <Redirect href="/select-organization" />
}
