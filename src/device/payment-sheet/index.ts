import {
  handleURLCallback,
  initPaymentSheet,
  initStripe,
  PaymentSheetError as SheetErrorCode,
  presentPaymentSheet,
  resetPaymentSheetCustomer,
} from '@stripe/stripe-react-native'
import { addEventListener } from 'expo-linking'

import { getReturnAddress } from './returnAddress'
import { PaymentSheetError, type PaymentSheet } from './types'

let hasPhoneWallet = false

export const paymentSheet: PaymentSheet = {
  initialise({ publishableKey, stripeAccountId, merchantIdentifier }) {
    hasPhoneWallet = Boolean(merchantIdentifier)
    return initStripe({ publishableKey, stripeAccountId, merchantIdentifier })
  },

  async prepare({ clientSecret, primaryColor, customerId, ...setup }) {
    const { error } = await initPaymentSheet({
      customerId,
      merchantDisplayName: setup.merchantDisplayName,
      allowsDelayedPaymentMethods: setup.allowsDelayedPaymentMethods,
      setupIntentClientSecret: clientSecret,
      customFlow: false,
      // Without an identifier an iPhone would refuse the whole sheet.
      applePay: hasPhoneWallet ? { merchantCountryCode: 'CA' } : undefined,
      returnURL: getReturnAddress(),
      appearance: { colors: { primary: primaryColor } },
    })
    if (error) throw new PaymentSheetError(error.message, error.localizedMessage)
  },

  async present() {
    const links = addEventListener('url', ({ url }) => void handleURLCallback(url))
    const { error } = await presentPaymentSheet().finally(() => links.remove())
    if (error?.code === SheetErrorCode.Canceled) return false
    if (error) throw new PaymentSheetError(error.message, error.localizedMessage)
    return true
  },

  async forgetCustomer() {
    await resetPaymentSheetCustomer()
  },
}
