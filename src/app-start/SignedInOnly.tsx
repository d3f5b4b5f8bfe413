import { Redirect } from 'expo-router'
import { useState, type ReactElement } from 'react'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

function findSignInStep() {
  if (!AuthenticatorHelper.rider) return '/select-organization'
  return AuthenticatorHelper.isPhoneNumberDue() ? '/auth/phone-number' : undefined
}

/**
 * Leads whoever opens the address of an account's screen without a session to the organisation list,
 * and whoever has left a sign-in half done back to it. A later sign-out leaves the screen by itself.
 */
export function SignedInOnly({ children }: { children: ReactElement }) {
  const [signInStep] = useState(findSignInStep)
  return signInStep ? <Redirect href={signInStep} /> : children
}
