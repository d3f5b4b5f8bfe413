import type { Charge } from '@quillon/api-client/records/charge'
import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { ConnectedAccountType } from '@quillon/api-client/vocabulary/paymentMethod'
import { ChargeStatus } from '@quillon/domain-logic/charge'

import { getStripeAccountId, getStripePublishableKey } from './stripeConfiguration'
import { StripeConfirmIntentRegistry } from './StripeConfirmIntentRegistry'
import { buildPaymentFailure, PaymentFlowExpectedError } from '../rules/paymentFailure'

/** Lets the rider consent to a charge if the card's issuer asks for that. Fails without the consent. */
export async function confirmCharge(
  charge: Charge,
  { connectedAccountType }: Pick<PaymentMethod, 'connectedAccountType'>,
): Promise<void> {
  const clientSecret = charge.externalData?.client_secret
  if (charge.status !== ChargeStatus.RequiresAction || typeof clientSecret !== 'string') return

  const stripePublicKey = getStripePublishableKey()
  // Only the card processor has a page for it.
  const isConfirmed =
    connectedAccountType === ConnectedAccountType.Stripe &&
    stripePublicKey !== null &&
    (await StripeConfirmIntentRegistry.routeToAsync({
      stripePublicKey,
      clientSecret,
      stripeAccountId: getStripeAccountId(),
    }))
  if (!isConfirmed) throw new PaymentFlowExpectedError(buildPaymentFailure('HandleActionError'))
}
