import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'
import { errorNameIs } from '@quillon/error-types/errorNameIs'

import { validateHost } from '@/app-core/clients/hostTrust'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { SSOHelper } from './SSOHelper'
import { ssoStep, useAuthScreen } from '../AuthScreenProvider'
import { buildSignInClient } from '../queries/buildSignInClient'
import { storeLogin } from '../queries/storeLogin'
import { showArchivedAlert } from '../showArchivedAlert'

/** Signs the rider in through the edition's identity service; `setBusy` tells while that runs. */
export function useSsoLogin() {
  const { organization, setData } = useAuthScreen()

  return async (setBusy: (isBusy: boolean) => void) => {
    setBusy(true)
    try {
      const session = await signIn(organization)
      if (!session) return
      if (session.rider.phoneNumber) {
        AuthenticatorHelper.addToLoginList(session.token)
        void AuthenticatorHelper.refreshSessionStores()
        dismissTo('Home')
      } else {
        setData(ssoStep)
        routeTo('AuthPhoneNumber')
      }
    } catch (error) {
      tellFailure(error, organization)
    } finally {
      setBusy(false)
    }
  }
}

/** Nothing when the rider closes the identity service's page. */
async function signIn(organization: LinkedOrganization) {
  const client = buildSignInClient(organization)
  const { code, ssoSessionStatus } = await SSOHelper.getWorkosCode(
    client,
    validateHost(organization.apiHost),
  )
  if (ssoSessionStatus !== 'success') return undefined
  if (!code) throw new Error('Unable to get SSO code required for login.')

  const login = await client.workos.callbackRider({ code, organizationId: organization.id })
  storeLogin(organization, login)
  const rider = await AuthenticatorHelper.fetchUserData()
  await AuthenticatorHelper.fetchOrganizationData(organization.id)
  return { token: login.token, rider }
}

function tellFailure(error: unknown, organization: LinkedOrganization) {
  if (errorNameIs(error, 'ArchivedUserError')) {
    showArchivedAlert(organization)
    return
  }
  Logger.warn('Error while logging in with SSO', { error })
  showAlert(st.helpers.errorHelpers.generalAlertTitle(), st.errors.ssoLoginError(), [
    { text: st.common.alertOk() },
  ])
}
