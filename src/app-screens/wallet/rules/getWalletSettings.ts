import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'

/** What the organisation allows with a wallet; undefined where it has none. */
export const getWalletSettings = () =>
  PaymentMethodTypeStore.getPaymentProviderByType('wallet')?.config?.clientSafe
