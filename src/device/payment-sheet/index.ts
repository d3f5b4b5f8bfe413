import {
  initPaymentSheet,
  initStripe,
  PaymentSheetError as SheetErrorCode,
  presentPaymentSheet,
  resetPaymentSheetCustomer,
} from '@stripe/stripe-react-native'
import { createURL } from 'expo-linking'

import { PaymentSheetError, type PaymentSheet } from './types'

export const paymentSheet: PaymentSheet = {
  initialise: ({ publishableKey, stripeAccountId, merchantIdentifier }) =>
    initStripe({
      publishableKey,
      stripeAccountId,
      merchantIdentifier,
      // Banks' pages lead back to it.
      urlScheme: createURL(''),
    }),

  async prepare({ clientSecret, primaryColor, customerId, ...setup }) {
    const { error } = await initPaymentSheet({
      customerId,
      merchantDisplayName: setup.merchantDisplayName,
      allowsDelayedPaymentMethods: setup.allowsDelayedPaymentMethods,
      setupIntentClientSecret: clientSecret,
      customFlow: false,
      applePay: { merchantCountryCode: 'CA' },
      appearance: { colors: { primary: primaryColor } },
    })
    if (error) throw new PaymentSheetError(error.message, error.localizedMessage)
  },

  async present() {
    const { error } = await presentPaymentSheet()
    if (error?.code === SheetErrorCode.Canceled) return false
    if (error) throw new PaymentSheetError(error.message, error.localizedMessage)
    return true
  },

  async forgetCustomer() {
    await resetPaymentSheetCustomer()
  },
}
