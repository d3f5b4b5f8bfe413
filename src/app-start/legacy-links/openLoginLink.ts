import { validateHost } from '@/app-core/clients/hostTrust'
import type { LegacyDeepLinkType, LegacyLinkParams } from '@/app-core/links/legacyLinks'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { toAuthParams } from '@/app-screens/auth/rules/authParams'
import { TAVRO_PRIVACY_POLICY, TAVRO_TERMS_OF_USE } from '@/app-screens/terms/rules/defaultTerms'

import { signOutIfAgreed } from './signOutIfAgreed'

/** Opens the sign-in of the link's organisation, of which the edition usually knows more. */
export async function openLoginLink({
  id,
  name,
  apiHost,
}: LegacyLinkParams<typeof LegacyDeepLinkType.Login>) {
  const linked = AuthenticatorHelper.findLinkedOrganization(id)
  if (!(await signOutIfAgreed())) return
  routeTo('Auth', {
    params: linked
      ? toAuthParams(linked)
      : {
          termsOfUseUrl: TAVRO_TERMS_OF_USE,
          privacyPolicyUrl: TAVRO_PRIVACY_POLICY,
          id,
          name,
          apiHost: validateHost(apiHost),
          preventNewSignups: false,
          featureFlags: [],
        },
  })
}
