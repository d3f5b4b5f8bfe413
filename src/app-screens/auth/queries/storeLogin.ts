import type { Login } from '@quillon/api-client/client/auth'
import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { MissingRecordError } from '@/app-core/errors/actionErrors'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Begins the session that a sign-in has given. */
export function storeLogin({ apiHost }: LinkedOrganization, { token, userId }: Login) {
  if (!token) throw new MissingRecordError()
  AuthenticatorHelper.setRegionalHost(apiHost)
  AuthenticatorHelper.setUserOrgToken(token)
  AuthenticatorHelper.setUserId(userId)
}
