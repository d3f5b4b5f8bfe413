import { noteSession } from '@/app-core/session/noteSession'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { showAlert } from '@/device/alert'
import { AlertButtonStyle } from '@/device/alert/types'
import { st } from '@/locales'

import { PaymentMethodStore } from '../stores/PaymentMethodStore'

/** Follows every new payment method: the first one becomes the default, for any other the rider is asked. */
export async function showPaymentAddedConfirmation(paymentMethodId: string): Promise<string> {
  const isSameSession = noteSession()
  const isOnly = PaymentMethodStore.paymentMethods.length === 1
  const isWanted = isOnly || (await askForDefault())
  if (!isSameSession()) return paymentMethodId
  if (isWanted) await PaymentMethodStore.setDefault(paymentMethodId)
  // It stays over the screen that comes next.
  void showConfirmation({ text: st.screens.addPaymentMethod.confirmation() })
  return paymentMethodId
}

function askForDefault(): Promise<boolean> {
  const texts = st.screens.paymentMethods
  return new Promise((resolve) => {
    showAlert(
      texts.setDefaultTitle(),
      texts.setDefaultText(),
      [
        { text: texts.setDefaultOk(), onPress: () => resolve(true) },
        {
          text: texts.setDefaultCancel(),
          style: AlertButtonStyle.Cancel,
          onPress: () => resolve(false),
        },
      ],
      { cancelable: true, onDismiss: () => resolve(false) },
    )
  })
}
