import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { UserStatus } from '@quillon/api-client/vocabulary/user'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { isLoginRefused } from '@/app-core/clients/failures'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo, routeDismiss } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { showAlert } from '@/device/alert'
import { AlertButtonStyle } from '@/device/alert/types'
import { st } from '@/locales'

import { describeDeletion } from './rules/describeDeletion'

export async function signOut() {
  await AuthenticatorHelper.logout()
  routeDismiss('/')
}

/** Asks first, and says what will become of the rider's data. */
export function confirmAccountDeletion(onConfirm: (isImmediate: boolean) => void) {
  const { organization } = AuthenticatorHelper
  if (!organization) return
  const { isImmediate, message } = describeDeletion(organization)
  const { title, confirmButton } = st.components.deleteAccountAlert
  showAlert(
    title(),
    message,
    [
      { text: st.common.buttonCancel(), style: AlertButtonStyle.Cancel },
      {
        text: confirmButton(),
        style: AlertButtonStyle.Destructive,
        onPress: () => onConfirm(isImmediate),
      },
    ],
    { cancelable: true },
  )
}

export async function deleteAccount(isImmediate: boolean) {
  try {
    await doOnce<unknown>({
      name: 'delete the account',
      send: ({ users }) =>
        isImmediate
          ? users.deleteMeRider()
          : users.patchMeRider({
              status: UserStatus.Archived,
              archivedInterface: CreatedInterface.Rider,
            }),
      find: async () => (await isAccountClosed()) || undefined,
    })
    await AuthenticatorHelper.logout()
    dismissTo('SelectOrganization')
  } catch (error) {
    Logger.error('Error while deleting account', { error })
    ErrorHelper.displayErrorAlert(error)
  }
}

/** Unwatched: a refusal is the answer here, and must not sign the rider out by itself. */
async function isAccountClosed(): Promise<boolean> {
  const { users } = ApiClientBuilder.build({ isWatched: false })
  try {
    return (await users.getMeRider()).status === UserStatus.Archived
  } catch (error) {
    if (isLoginRefused(error)) return true
    throw error
  }
}
