import { useState } from 'react'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper, type OrgLoginData } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'
import { toAuthParams } from '@/app-screens/auth/rules/authParams'

const findStoredLogin = ({ id }: LinkedOrganization) =>
  AuthenticatorHelper.getOrgLoginDataList().find(({ organizationId }) => organizationId === id)

/** Leads to the chosen organisation: home where the device is still signed in, else to its sign-in. */
export function useOrganizationChoice() {
  const [enteredId, setEnteredId] = useState<string>()

  /** Tells whether it has led on. */
  async function choose(organization: LinkedOrganization, { replace = false } = {}) {
    // Two choices at once would write into the same session.
    if (enteredId) return false
    const login = findStoredLogin(organization)
    if (!login) {
      routeTo('Auth', { params: toAuthParams(organization), replace })
      return true
    }
    setEnteredId(organization.id)
    const hasEntered = await enter(organization, login)
    setEnteredId(undefined)
    return hasEntered
  }

  return { choose, enteredId }
}

async function enter(
  { apiHost }: LinkedOrganization,
  { organizationId, userOrgToken }: OrgLoginData,
) {
  AuthenticatorHelper.setRegionalHost(apiHost)
  AuthenticatorHelper.setUserOrgToken(userOrgToken)
  const isSameSession = noteSession()
  try {
    await AuthenticatorHelper.fetchUserData()
    await AuthenticatorHelper.fetchOrganizationData(organizationId)
    void AuthenticatorHelper.refreshSessionStores()
    dismissTo('Home')
    return true
  } catch (error) {
    Logger.error('Failed to enter with a stored login', { error })
    // The stored login stays for another try; the half-loaded session is removed.
    if (isSameSession()) AuthenticatorHelper.clearOrganization()
    ErrorHelper.displayErrorAlert(error)
    return false
  }
}
