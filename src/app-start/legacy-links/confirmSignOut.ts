import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { showAlert } from '@/device/alert'
import { AlertButtonStyle } from '@/device/alert/types'
import { st } from '@/locales'

/**
 * Whether a link may end the present session. Any page can hold a link, so whoever is signed in
 * decides; nobody is asked when there is nothing to lose.
 */
export async function confirmSignOut(): Promise<boolean> {
  if (!AuthenticatorHelper.isAuthenticated()) return true
  return new Promise((resolve) => {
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
}
