import { routeDismiss } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { showAlert } from '@/device/alert'
import { AlertButtonStyle } from '@/device/alert/types'
import { st } from '@/locales'

/**
 * Makes room for the session that a link begins. Any page can hold a link, so whoever is signed in
 * decides. Answers whether the room is there.
 */
export async function signOutIfAgreed(): Promise<boolean> {
  if (AuthenticatorHelper.isAuthenticated()) {
    if (!(await askToSignOut())) return false
    // Nothing of the account stays open behind what comes.
    routeDismiss('/')
  }
  await AuthenticatorHelper.logout()
  return true
}

const askToSignOut = () =>
  new Promise<boolean>((resolve) => {
    showAlert(
      st.helpers.links.signOutToOpen(),
      undefined,
      [
        {
          text: st.common.buttonCancel(),
          style: AlertButtonStyle.Cancel,
          onPress: () => resolve(false),
        },
        { text: st.common.buttonContinue(), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    )
  })
