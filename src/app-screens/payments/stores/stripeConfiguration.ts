import { isStripeClientSafeV2 } from '@quillon/api-client/vocabulary/paymentProvider'

import { PaymentMethodTypeStore } from './PaymentMethodTypeStore'

/** Whose account at the card processor takes the organisation's payments; null until it is known. */
export const getStripeConfig = () =>
  PaymentMethodTypeStore.getPaymentProviderByType('stripe')?.config?.clientSafe ?? null

export function getStripePublishableKey(): string | null {
  const config = getStripeConfig()
  if (!config) return null
  return isStripeClientSafeV2(config) ? config.tavroPublishableApiKey : config.publishableApiKey
}

/** Of an account that is connected to the platform's own. */
export function getStripeAccountId(): string | undefined {
  const config = getStripeConfig()
  return isStripeClientSafeV2(config) ? config.customerAccountId : undefined
}
