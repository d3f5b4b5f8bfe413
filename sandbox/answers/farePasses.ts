/*
 * Sells fare passes and shows the ones a rider holds. No timer ends a pass: whenever held passes
 * are read, those past their end are first marked as expired in the store. A purchase prepares the
 * payment, adds the held pass, takes the money in its name and then writes the charge and payment
 * method back onto it.
 */
import { z } from 'zod'

import type { FarePass, FarePassAllocation } from '@quillon/api-client/records/farePass'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { FarePassStatus } from '@quillon/api-client/vocabulary/farePass'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { PaymentMethodError } from '@quillon/error-types/paymentErrors'

import { answer, type Asked } from '../core/answer'
import { listAnswer } from '../core/list'
import { preparePayment } from '../core/pay'
import { listOf } from '../core/query'
import { addFarePassAllocation } from '../worlds/builders/farePass'

/** A pass ends by itself. */
function passesOf({ world, agency, rider }: Asked): FarePassAllocation[] {
  // A pass is over at the very moment of its end: with endTs 1000 it is still active at 999 and
  // expired at 1000. One without an end stays as it is, and so does one that isn't active.
  const now = world.clock.now()
  return agency.farePassAllocations
    .where({ userId: rider.id })
    .map((held) =>
      held.status === 'active' && held.endTs && held.endTs <= now
        ? agency.farePassAllocations.change(held, { status: 'expired' })
        : held,
    )
}

/** Passes on sale, and those that riders hold. */
export const farePasses = [
  listAnswer('GET /farePasses', {
    filters: {
      status: z.enum(FarePassStatus).optional(),
      availableToInterfaces: listOf(z.enum(CreatedInterface)).optional(),
    },
    // One shared interface is enough. Once interfaces are asked for, a pass that names none is
    // left out.
    rows: ({ agency, query: { status, availableToInterfaces } }): FarePass[] =>
      agency.farePasses
        .where({ status })
        .filter(
          (pass) =>
            !availableToInterfaces ||
            pass.availableToInterfaces?.some((each) => availableToInterfaces.includes(each)),
        ),
  }),

  answer('GET /farePasses/:id', {
    reply: ({ agency, params }): FarePass => agency.farePasses.get(params.id),
  }),

  listAnswer('GET /farePassAllocations', {
    filters: { userId: z.uuid().optional() },
    rows(asked) {
      const { userId = asked.rider.id } = asked.query
      if (userId !== asked.rider.id) throw new ForbiddenError()
      return passesOf(asked)
    },
  }),

  answer('GET /farePassAllocations/:id', {
    reply(asked): FarePassAllocation {
      // Called for its effect on the store, not its result: without it, a pass that has ended
      // could still be read as active.
      passesOf(asked)
      return asked.agency.farePassAllocations.get(asked.params.id, { userId: asked.rider.id })
    },
  }),

  answer('POST /farePassAllocations', {
    body: {
      farePassId: z.uuid(),
      userId: z.uuid(),
      createdInterface: z.enum(CreatedInterface),
      chargeId: z.uuid().optional(),
      paymentMethodId: z.uuid().nullish(),
    },
    status: 201,
    reply({ world, agency, rider, body }): FarePassAllocation {
      // What is left after the split, chargeId and paymentMethodId, is what the payment is
      // prepared from.
      const { farePassId, userId, createdInterface: _interface, ...payment } = body
      if (userId !== rider.id) throw new ForbiddenError()
      const pass = agency.farePasses.get(farePassId, { status: 'launched' })
      // The rise belongs to the agency, not to one pass, so the first pass bought takes it: a cost
      // of 500 and a rise of 100 are stored as 600. Setting the rise to 0 keeps the next purchase
      // from adding it again.
      agency.farePasses.change(pass, { cost: pass.cost + agency.farePassRise })
      agency.farePassRise = 0

      const price = { amount: pass.cost, currency: pass.currency }
      const { paymentMethodId, take } = preparePayment(world, agency, rider, payment, price)
      const method = agency.paymentMethods.find(paymentMethodId)
      // A free pass needs no payment method. This has to come before the pass is added, or a
      // refused rider would hold it.
      if (pass.cost && !method) throw new PaymentMethodError(() => 'Passes are not sold on board')
      const held = addFarePassAllocation(world, agency, rider, pass)
      // The charge refers to the held pass, so the pass must exist first and gets its charge
      // fields only afterwards.
      const charge = take({ farePassAllocationId: held.id })
      return agency.farePassAllocations.change(held, {
        chargeId: charge?.id ?? null,
        charge: charge && { id: charge.id, externalId: null, status: charge.status },
        paymentMethod: method && {
          id: method.id,
          last4Digits: method.last4Digits ?? null,
          balance: method.balance ?? null,
          brand: method.brand,
          connectedAccountType: method.connectedAccountType,
        },
      })
    },
  }),
]
