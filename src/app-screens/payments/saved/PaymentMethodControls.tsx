import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { routeBack } from '@/app-core/routing/navigation'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { Spinner } from '@/design-system/states/Spinner'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { removePaymentMethod } from '../stores/removePaymentMethod'

const texts = st.screens.viewPaymentMethod

/** Removes a saved method, and then leaves its screen. */
export const PaymentMethodControls = observer(function PaymentMethodControls({
  paymentMethodId,
}: {
  paymentMethodId: string
}) {
  const leadOn = useLeadOn()
  const { isBusy, run } = useSingleRun()

  async function remove() {
    try {
      await removePaymentMethod(paymentMethodId)
    } catch (error) {
      Logger.error('Error while deleting payment method', { error })
      ErrorHelper.displayErrorAlert(error)
      return
    }
    await showConfirmation({ text: texts.confirmationForRemoving() })
    leadOn(routeBack)
  }

  if (!PaymentMethodStore.getPaymentMethodById(paymentMethodId)) return null
  return (
    <HapticPressable
      isDisabled={isBusy}
      aria-busy={isBusy}
      aria-label={texts.removeCard()}
      onPress={() => void run(remove)}
      style={styles.button}
    >
      {isBusy ? (
        <Spinner color={ThemeColors.accentRedPrimary} />
      ) : (
        <Text color="accentRedPrimary">{texts.removeCard()}</Text>
      )}
    </HapticPressable>
  )
})

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: '100%', minHeight: 56 },
})
