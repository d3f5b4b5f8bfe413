import { runInAction } from 'mobx'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { HostStore } from '@/app-core/clients/HostStore'
import { validateHost } from '@/app-core/clients/hostTrust'
import { Constants } from '@/app-core/configuration/Constants'
import type { LegacyDeepLinkType, LegacyLinkParams } from '@/app-core/links/legacyLinks'
import { Logger } from '@/app-core/logging/Logger'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { parseJwt } from '@/app-core/session/loginList'

import { signOutIfAgreed } from './signOutIfAgreed'

export function extractOrganizationIdFromToken(token: string): string {
  if (token.split('.').length !== 3) throw new Error('Invalid token format')
  const { organizationId } = parseJwt(token)
  if (!organizationId) throw new Error('Token does not contain organizationId')
  return organizationId
}

/**
 * Signs a rider in with the link's token. A token that the platform refuses costs no other login, and
 * whoever is signed in already is asked. Answers false when this edition doesn't serve the token's
 * organisation.
 */
export async function openAuthLink({
  token,
  apiHost,
}: LegacyLinkParams<typeof LegacyDeepLinkType.Auth>): Promise<boolean> {
  const host = validateHost(apiHost)
  try {
    const organizationId = extractOrganizationIdFromToken(token)
    const client = ApiClientBuilder.build({
      host,
      token,
      isWatched: false,
    })
    const globalApp = await client.global.getGlobalApp(Constants.MOBILE_APP_ID)
    if (!globalApp.linkedOrganizations.some(({ id }) => id === organizationId)) return false

    await client.users.getMeRider()
    if (!(await signOutIfAgreed())) return true

    HostStore.setHost(host)
    runInAction(() => (AuthenticatorHelper.globalApp = globalApp))
    await signIn(host, token, organizationId)
    routeTo('Home', { replace: true })
  } catch (error) {
    Logger.error('Error during deep-link auth', { error })
    if (!AuthenticatorHelper.isAuthenticated()) {
      AuthenticatorHelper.clear()
      routeTo('SelectOrganization', { replace: true })
    }
  }
  return true
}

async function signIn(host: string, token: string, organizationId: string) {
  AuthenticatorHelper.setRegionalHost(host)
  AuthenticatorHelper.setUserOrgToken(token)
  AuthenticatorHelper.addToLoginList(token)
  await Promise.all([
    AuthenticatorHelper.fetchUserData(),
    AuthenticatorHelper.fetchOrganizationData(organizationId),
  ])
  void AuthenticatorHelper.refreshSessionStores(false)
}
