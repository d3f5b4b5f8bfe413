import { createContext, useContext, useMemo, useState, type ReactNode } from 'react'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** What one step of a sign-in hands on to the next; each step replaces it whole. */
export type AuthStepData = {
  inputType: 'phoneNumber' | 'email'
  inputValue: string
  /** The rider has come by single sign-on and only lacks a phone number. */
  isSsoVerification?: boolean
  /** Absent where the rider was not asked. */
  allowNotifications?: boolean
}

type AuthContext = {
  organization: LinkedOrganization
  data: AuthStepData | null
  setData: (data: AuthStepData) => void
}

const Context = createContext<AuthContext | null>(null)

type Props = { organization: LinkedOrganization; children: ReactNode }

/** What the phone step gets after single sign-on. */
export const ssoStep: AuthStepData = {
  inputType: 'phoneNumber',
  inputValue: '',
  isSsoVerification: true,
}

export function AuthScreenProvider({ organization, children }: Props) {
  const [data, setData] = useState<AuthStepData | null>(
    // The app was closed or loaded anew at that step.
    () => (AuthenticatorHelper.isPhoneNumberDue() ? ssoStep : null),
  )
  const value = useMemo(() => ({ organization, data, setData }), [organization, data])
  return <Context value={value}>{children}</Context>
}

/** The organisation that the rider signs in to, and what the steps know so far. */
export function useAuthScreen() {
  const context = useContext(Context)
  if (!context) throw new Error('useAuthScreen must be used within AuthScreenProvider')
  return context
}
