import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { buildSignInClient } from '../../auth/queries/buildSignInClient'

export type Credentials = { username: string; password: string }

/** Signs an app-store reviewer in, who gets no codes. */
export async function loginReviewer(organization: LinkedOrganization, credentials: Credentials) {
  const { token, userId } = await buildSignInClient(organization).auth.testCredentialsLogin({
    ...credentials,
    organizationId: organization.id,
  })
  AuthenticatorHelper.setUserOrgToken(token)
  AuthenticatorHelper.setUserId(userId)
  AuthenticatorHelper.setRegionalHost(organization.apiHost)
}
