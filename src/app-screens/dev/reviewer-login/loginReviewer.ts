import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { buildSignInClient } from '@/app-screens/auth/queries/buildSignInClient'
import { storeLogin } from '@/app-screens/auth/queries/storeLogin'

export type Credentials = { username: string; password: string }

/** Signs an app-store reviewer in, who gets no codes. */
export async function loginReviewer(organization: LinkedOrganization, credentials: Credentials) {
  const login = await buildSignInClient(organization).auth.testCredentialsLogin({
    ...credentials,
    organizationId: organization.id,
  })
  storeLogin(organization, login)
}
