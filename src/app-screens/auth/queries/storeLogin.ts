import type { Login } from '@quillon/api-client/client/auth'
import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Begins the session that a sign-in has given. */
export function storeLogin({ apiHost }: LinkedOrganization, { token, userId }: Login) {
  // An empty answer accepts nothing, and has no words for the rider.
  if (!token) throw new Error()
  AuthenticatorHelper.setRegionalHost(apiHost)
  AuthenticatorHelper.setUserOrgToken(token)
  AuthenticatorHelper.setUserId(userId)
}
