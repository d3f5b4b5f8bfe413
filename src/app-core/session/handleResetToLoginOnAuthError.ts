import { router } from 'expo-router'

import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { AuthenticatorHelper } from './AuthenticatorHelper'
import { StoreManager } from '../persistence/StoreManager'
import { queryClient } from '../queries/queryClient'
import { routeTo } from '../routing/navigation'
import { isRouterReady } from '../routing/routerReadiness'

const alertDelay = 200
let isAlertOpen = false

/**
 * Signs the rider out, because the platform no longer accepts the login, and says so. The rider's
 * logins with other organisations stay.
 */
export function handleResetToLoginOnAuthError() {
  void queryClient.cancelQueries()
  AuthenticatorHelper.removeCurrentOrgLoginData()
  StoreManager.clearAccountStores()

  // Before the first screen stands there is nothing to leave: the start opens the right one.
  if (isRouterReady()) {
    router.dismissTo('/')
    routeTo('SelectOrganization', { replace: true })
  }
  if (isAlertOpen) return
  isAlertOpen = true
  setTimeout(tellRider, alertDelay)
}

function tellRider() {
  const { authAlertTitle, authAlertContent } = st.helpers.errorHelpers
  const close = () => {
    isAlertOpen = false
  }
  showAlert(authAlertTitle(), authAlertContent(), [{ text: st.common.alertOk(), onPress: close }], {
    cancelable: false,
  })
}
