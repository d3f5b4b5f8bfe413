import { z } from 'zod'

import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { PaymentMethodError } from '@quillon/error-types/paymentErrors'

import { processorScript } from './script'
import { openAnswer, type Answer } from '../../core/answer'
import type { World } from '../../core/World'

/** What the script of a page says of itself. */
const client = { key: z.literal('sandbox'), account: z.string().optional() }

function findCharge(world: World, secret: string) {
  for (const agency of world.agencies) {
    const charge = agency.charges.all.find(
      ({ externalData }) => externalData?.client_secret === secret,
    )
    if (charge) return { agency, charge }
  }
  throw new NotFoundError('charge')
}

/** The card processor, as riders meet it: their bank's consent to a payment. */
export const cardProcessor: Answer[] = [
  openAnswer('GET /sandbox/card-processor/v3', {
    reply: ({ origin }) =>
      new Response(processorScript(`${origin}/sandbox/card-processor/`), {
        headers: { 'Content-Type': 'text/javascript' },
      }),
  }),

  openAnswer('POST /sandbox/card-processor/payments', {
    body: { ...client, secret: z.string(), consents: z.boolean() },
    reply({ world, body: { secret, consents } }) {
      const { agency, charge } = findCharge(world, secret)
      agency.charges.change(charge, { status: consents ? 'succeeded' : 'failed' })
      if (!consents) throw new PaymentMethodError(() => 'Your bank could not authenticate you.')
    },
  }),
]
