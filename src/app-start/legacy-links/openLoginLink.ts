import { validateHost } from '@/app-core/clients/hostTrust'
import type { LegacyDeepLinkType, LegacyLinkParams } from '@/app-core/links/legacyLinks'
import { routeDismiss, routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { TAVRO_PRIVACY_POLICY, TAVRO_TERMS_OF_USE } from '@/app-screens/terms/rules/defaultTerms'

import { confirmSignOut } from './confirmSignOut'

/** Opens the sign-in of the link's organisation. */
export async function openLoginLink({
  id,
  name,
  apiHost,
}: LegacyLinkParams<typeof LegacyDeepLinkType.Login>) {
  if (!(await confirmSignOut())) return
  const linked = AuthenticatorHelper.globalApp?.linkedOrganizations.find((each) => each.id === id)
  await AuthenticatorHelper.logout()
  // The way back from the sign-in leads to the organisation list, not to what the account left open.
  routeDismiss('/')
  routeTo('SelectOrganization', { replace: true })
  routeTo('Auth', {
    params: {
      termsOfUseUrl: TAVRO_TERMS_OF_USE,
      privacyPolicyUrl: TAVRO_PRIVACY_POLICY,
      id,
      name,
      apiHost: validateHost(apiHost),
      preventNewSignups: linked?.preventNewSignups ?? false,
      logoUrl: linked?.logoUrl ?? '',
      phoneNumber: linked?.phoneNumber ?? undefined,
      defaultCountry: linked?.defaultCountry ?? undefined,
      featureFlags: [],
    },
  })
}
