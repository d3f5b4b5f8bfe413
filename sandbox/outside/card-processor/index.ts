/*
 * Plays the processor's part in paying and in saving a method. The processor's script and the
 * checkout page call these routes with a secret, which leads either to a charge awaiting consent
 * or to a setup begun by a rider. What the rider decides is stored in the world with a time that
 * may lie ahead, so the page can be done before the platform hears of it.
 */
import { z } from 'zod'

import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { PaymentMethodError } from '@quillon/error-types/paymentErrors'

import { checkoutPage } from './checkoutPage'
import { processorScript } from './script'
import { savedMethods } from './testCards'
import { openAnswer, type Answer } from '../../core/answer'
import { chargesOf } from '../../core/charges'
import type { World } from '../../core/World'
import { addPaymentMethod } from '../../worlds/builders/payment'

/** What the script of a page says of itself. */
const client = { key: z.literal('sandbox'), account: z.string().optional() }

const ofType = (type: string, content: string) =>
  new Response(content, { headers: { 'Content-Type': type } })

/**
 * A secret doesn't say whose it is, so the agencies are searched in turn. A charge without
 * `externalData` never matches.
 */
function findCharge(world: World, secret: string) {
  for (const agency of world.agencies) {
    const charge = agency.charges.all.find(
      ({ externalData }) => externalData?.client_secret === secret,
    )
    if (charge) return { agency, charge }
  }
  throw new NotFoundError('charge')
}

/**
 * Offers the methods of every type that the setup allows: for both card and SEPA debit, that is
 * five cards and one account.
 */
function findSetup(world: World, secret: string) {
  const setup = world.cardSetups.get(secret)
  if (!setup) throw new NotFoundError('paymentMethod')
  return { ...setup, methods: setup.types.flatMap((type) => savedMethods[type]) }
}

/** The card processor, as riders meet it: a bank's consent to a payment, and the saving of a method. */
export const cardProcessor: Answer[] = [
  openAnswer('GET /sandbox/card-processor/v3', {
    reply: ({ origin }) =>
      ofType('text/javascript', processorScript(`${origin}/sandbox/card-processor/`)),
  }),

  openAnswer('POST /sandbox/card-processor/payments', {
    body: { ...client, secret: z.string(), consents: z.boolean() },
    reply({ world, body: { secret, consents } }) {
      const { agency, charge } = findCharge(world, secret)
      // With a delay of 5 seconds, a consent given at 1000 is heard at 1005.
      agency.consents.set(charge.id, {
        status: consents ? 'succeeded' : 'failed',
        heardTs: world.clock.now() + world.processorLateSeconds,
      })
      // Called for its effect alone, once the consent is in place; the result is dropped.
      chargesOf(world, agency)
      // Thrown last, so the refusal is already stored when the page gets its error.
      if (!consents) throw new PaymentMethodError(() => 'Your bank could not authenticate you.')
    },
  }),

  openAnswer('GET /sandbox/card-processor/methods', {
    query: { secret: z.string() },
    reply: ({ world, query }) => findSetup(world, query.secret).methods,
  }),

  openAnswer('GET /sandbox/card-processor/checkout', {
    query: { secret: z.string() },
    reply: ({ world, query: { secret } }) =>
      ofType('text/html; charset=utf-8', checkoutPage(secret, findSetup(world, secret))),
  }),

  openAnswer('POST /sandbox/card-processor/setups', {
    body: { ...client, secret: z.string(), last4Digits: z.string() },
    reply({ world, body: { secret, last4Digits } }) {
      const { agency, rider, methods } = findSetup(world, secret)
      const chosen = methods.find((method) => method.last4Digits === last4Digits)
      if (!chosen) throw new NotFoundError('paymentMethod')
      // `about` is only the label of the choice and isn't saved. A method's own delay wins over
      // the world's: the card 0341 takes 3 seconds even if the world's delay is 5.
      const { about: _about, listedAfter = world.processorLateSeconds, ...method } = chosen
      const [type] = agency.paymentMethodTypes.all.filter(
        ({ paymentProvider }) => paymentProvider?.type === 'stripe',
      )
      addPaymentMethod(world, agency, rider, type!, {
        ...method,
        createdAt: world.clock.now() + listedAfter,
        supportedPaymentFlows: ['clientHandled', 'serverHandled'],
      })
      // A secret saves one method.
      world.cardSetups.delete(secret)
    },
  }),
]
