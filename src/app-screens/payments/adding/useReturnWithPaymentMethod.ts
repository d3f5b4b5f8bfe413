import { addParameters } from '@/app-core/routing/addresses'
import { routeBack, routeDismiss } from '@/app-core/routing/navigation'
import { useLeadOn } from '@/design-system/screen/useIsOpen'

import { showPaymentAddedConfirmation } from './showPaymentAddedConfirmation'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'

/** Ends the adding of a payment method: leads back to the screen that asked for it, and hands it over. */
export function useReturnWithPaymentMethod(returnTo: string | undefined) {
  const leadOn = useLeadOn()
  return async (paymentMethodId: string) => {
    await showPaymentAddedConfirmation(paymentMethodId)
    await PaymentMethodStore.fetchPaymentMethods()
    leadOn(() => {
      if (returnTo) routeDismiss(addParameters(returnTo, { paymentMethodId }))
      else routeBack()
    })
  }
}
