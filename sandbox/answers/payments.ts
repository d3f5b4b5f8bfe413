import { z } from 'zod'

import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import {
  PaymentMethodStatus,
  PaymentMethodTypeStatus,
} from '@quillon/api-client/vocabulary/paymentMethod'
import {
  StripePaymentMethodType,
  type PaymentProviderType,
} from '@quillon/api-client/vocabulary/paymentProvider'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { NotFoundError } from '@quillon/error-types/NotFoundError'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import type { Agency } from '../core/World'
import { addPaymentMethod } from '../worlds/builders/payment'

function typeOf(agency: Agency, provider: PaymentProviderType) {
  const type = agency.paymentMethodTypes.all.find(
    ({ paymentProvider }) => paymentProvider?.type === provider,
  )
  if (!type) throw new NotFoundError('paymentMethodType')
  return type
}

/** How riders pay. */
export const payments = [
  listAnswer('GET /paymentMethods', {
    filters: { status: z.enum(PaymentMethodStatus).optional() },
    rows: ({ world, agency, rider, query: { status } }): PaymentMethod[] =>
      agency.paymentMethods
        .where({ userId: rider.id, status })
        // The card processor may tell of a new one late.
        .filter(({ createdAt }) => createdAt <= world.clock.now())
        .map((method) => ({ ...method, default: method.id === rider.defaultPaymentMethodId })),
  }),

  answer('DELETE /paymentMethods/:id', {
    reply({ agency, rider, params }) {
      const method = agency.paymentMethods.get(params.id, { userId: rider.id, status: 'valid' })
      agency.paymentMethods.change(method, { status: 'archived' })
      if (rider.defaultPaymentMethodId === method.id) {
        agency.riders.change(rider, { defaultPaymentMethodId: null })
      }
    },
  }),

  listAnswer('GET /paymentMethodTypes', {
    filters: {
      status: z.enum(PaymentMethodTypeStatus).optional(),
      availableToInterface: z.enum(CreatedInterface).optional(),
    },
    rows: ({ agency, query: { status, availableToInterface } }) =>
      agency.paymentMethodTypes.all.filter(
        ({ availableToInterfaces }) =>
          status !== 'archived' &&
          (!availableToInterface || availableToInterfaces.includes(availableToInterface)),
      ),
  }),

  answer('POST /connectedAccounts/stripe/session', {
    body: {
      paymentMethodTypes: z.array(z.enum(StripePaymentMethodType)).min(1),
      successUrl: z.url({ protocol: /^https$/ }),
      cancelUrl: z.url({ protocol: /^https$/ }),
    },
    status: 201,
    reply({ world, agency, rider, body: { paymentMethodTypes: types, ...addresses } }) {
      typeOf(agency, 'stripe')
      const sessionId = `session-${world.draws.digits(12)}`
      world.cardSetups.set(sessionId, { agency, rider, types, ...addresses })
      return { sessionId }
    },
  }),

  answer('POST /connectedAccounts/stripe/setupIntent', {
    body: {
      userId: z.uuid().optional(),
      paymentMethodTypes: z.array(z.enum(StripePaymentMethodType)).min(1),
    },
    status: 201,
    reply({ world, agency, rider, body: { userId = rider.id, paymentMethodTypes: types } }) {
      if (userId !== rider.id) throw new ForbiddenError()
      typeOf(agency, 'stripe')
      const clientSecret = `setup-${world.draws.uuid()}`
      world.cardSetups.set(clientSecret, { agency, rider, types })
      return { clientSecret }
    },
  }),

  answer('POST /connectedAccounts/nimoca', {
    body: { nimocaId: z.string().regex(/^NR.{15}$/) },
    status: 201,
    reply({ world, agency, rider, body }): PaymentMethod {
      const type = typeOf(agency, 'nimoca')
      // An account has one such card.
      for (const method of agency.paymentMethods.where({
        userId: rider.id,
        brand: 'nimoca',
      })) {
        agency.paymentMethods.change(method, { status: 'archived' })
      }
      return addPaymentMethod(world, agency, rider, type, { externalId: body.nimocaId })
    },
  }),
]
