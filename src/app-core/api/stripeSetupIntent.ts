import type { StripePaymentMethodType } from '@quillon/api-client/vocabulary/paymentProvider'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

/** Begins the saving of a payment method of one of these kinds at the card processor. */
export async function getStripeSetupIntent(paymentMethodTypes: StripePaymentMethodType[]) {
  const { userId } = AuthenticatorHelper
  if (!userId) throw new Error('User ID is not available')
  if (!paymentMethodTypes?.length) throw new Error('Missing payment method types')
  return ApiClientBuilder.build().connectedAccounts.postStripeSetupIntent({
    userId,
    paymentMethodTypes,
  })
}
