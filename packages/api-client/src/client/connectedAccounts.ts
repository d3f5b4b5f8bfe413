import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import { bodyOf } from './bodyOf'
import type { StripePaymentMethodType } from '../vocabulary/paymentProvider'

/** A rider's accounts with payment providers. */
export class ConnectedAccountResource extends GenericResource {
  /** The secret lets the card processor's sheet save a card. */
  async postStripeSetupIntent(body: {
    userId: string
    paymentMethodTypes: StripePaymentMethodType[]
  }): Promise<{ clientSecret: string }> {
    return bodyOf(this.agent.post(this.path('stripe', 'setupIntent'), body))
  }

  /** Opens the card processor's page, which leads back to one of the two addresses. */
  async postStripeSession(body: {
    paymentMethodTypes: StripePaymentMethodType[]
    successUrl: string
    cancelUrl: string
  }): Promise<{ sessionId: string }> {
    return bodyOf(this.agent.post(this.path('stripe', 'session'), body))
  }

  /** Answers the new payment method. */
  async postNimoca(nimocaId: string): Promise<{ id: string }> {
    return bodyOf(this.agent.post(this.path('nimoca'), { nimocaId }))
  }
}
