/*
 * Lists what a rider has paid and takes new payments. A new charge needs a valid payment method of
 * the rider's own that supports the client-handled flow. The last four digits then decide whether
 * the card is declined or has to wait for consent, and only after these checks does the charge
 * reach the store.
 */
import { z } from 'zod'

import type { Charge } from '@quillon/api-client/records/charge'
import { Currency } from '@quillon/currency/Currency'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { PaymentFlowError, PaymentMethodError } from '@quillon/error-types/paymentErrors'

import { answer } from '../core/answer'
import { addCharge, chargesOf } from '../core/charges'
import { listAnswer } from '../core/list'
import { hasRunOut, testCards } from '../outside/card-processor/testCards'

/** What riders have paid, be it together with a purchase or before it. */
export const charges = [
  listAnswer('GET /charges', {
    filters: { userId: z.uuid().optional() },
    rows({ world, agency, rider, query: { userId = rider.id } }): Charge[] {
      if (userId !== rider.id) throw new ForbiddenError()
      return chargesOf(world, agency).where({ userId })
    },
  }),

  answer('POST /charges', {
    body: { amount: z.int().min(1), currency: z.enum(Currency), paymentMethodId: z.uuid() },
    status: 201,
    reply({ world, agency, rider, body }): Charge {
      const method = agency.paymentMethods.get(body.paymentMethodId, {
        userId: rider.id,
        status: 'valid',
      })
      if (!method.supportedPaymentFlows.includes('clientHandled')) throw new PaymentFlowError()
      if (method.last4Digits === testCards.declined) {
        throw new PaymentMethodError(() => 'Your card was declined.')
      }
      // Both ids are drawn for every charge that gets this far, even if the card asks for no
      // consent and the secret goes unused.
      const secret = `payment-${world.draws.uuid()}-secret-${world.draws.uuid()}`
      // Later fields win: a card that has run out and also asks for consent gets "requiresAction",
      // not "failed".
      return addCharge(world, agency, {
        ...body,
        userId: rider.id,
        ...(hasRunOut(method, world.clock.now()) && { status: 'failed' }),
        ...(method.last4Digits === testCards.asksForConsent && {
          status: 'requiresAction',
          externalData: { client_secret: secret },
        }),
      })
    },
  }),
]
