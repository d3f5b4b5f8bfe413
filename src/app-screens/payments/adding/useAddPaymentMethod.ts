import { PaymentProviderType } from '@quillon/api-client/vocabulary/paymentProvider'

import { routeTo } from '@/app-core/routing/navigation'

import { useMobileStripePayment } from '../card-processor/useMobileStripePayment'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

/** One for each type of the organisation whose methods riders can add. */
export const getAddableProviders = () =>
  PaymentMethodTypeStore.getAllPaymentProvidersType().filter(
    (type) => type !== PaymentProviderType.Wallet,
  )

type Options = {
  /** Gets the id of a method that was added without leaving the screen. */
  onAdded: (paymentMethodId: string) => unknown
  /** Where the rider comes back to from the screen with a choice of what to add. */
  getReturnTo: () => string
}

/** Adds a payment method: at once where there is only one kind, else by way of the choice. */
export function useAddPaymentMethod({ onAdded, getReturnTo }: Options) {
  const { loading, openPaymentSheet } = useMobileStripePayment({ onSuccess: onAdded })
  return {
    loading,
    addPaymentMethod() {
      const [provider, ...others] = getAddableProviders()
      if (provider === PaymentProviderType.Stripe && !others.length) void openPaymentSheet()
      else if (!loading) routeTo('PaymentsAddCards', { params: { returnTo: getReturnTo() } })
    },
  }
}
