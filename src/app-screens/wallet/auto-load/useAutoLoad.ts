import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { useSoleAction } from '@/app-core/queries/useSoleAction'
import { routeBack } from '@/app-core/routing/navigation'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { disableAutoTopUp, enableAutoTopUp } from '@/app-screens/payments/stores/walletChanges'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { useIsOpen } from '@/design-system/screen/useIsOpen'
import { st } from '@/locales'

/**
 * Switches automatic top-ups on and off. It belongs to the screen: what the screen shows changes as soon as
 * the wallet does, which is before the action has ended.
 */
export function useAutoLoad() {
  const texts = st.screens.setupAutoLoad
  const isOpen = useIsOpen()

  async function finish(text: string) {
    await PaymentMethodStore.fetchPaymentMethods()
    await showConfirmation({ text })
    if (isOpen()) routeBack()
  }
  function fail(error: Error) {
    Logger.error('Error while changing automatic top-ups', { error })
    ErrorHelper.displayErrorAlert(error)
  }
  const enabling = useSoleAction('enable automatic top-ups', {
    act: enableAutoTopUp,
    onSuccess: () => finish(texts.autoLoadEnabled()),
    onError: fail,
  })
  const disabling = useSoleAction('disable automatic top-ups', {
    act: disableAutoTopUp,
    onSuccess: () => finish(texts.autoLoadDisabled()),
    onError: fail,
  })
  return {
    isBusy: enabling.isBusy || disabling.isBusy,
    enable: enabling.run,
    disable: disabling.run,
  }
}
