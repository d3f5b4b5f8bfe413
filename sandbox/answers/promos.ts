import { z } from 'zod'

import type { PromoAllocation } from '@quillon/api-client/records/promo'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { ValidationError } from '@quillon/error-types/requestErrors'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import { giveRider } from '../worlds/builders/promo'

/** Codes that riders redeem for cheaper rides. */
export const promos = [
  listAnswer('GET /promoAllocations', {
    filters: { userId: z.uuid().optional() },
    rows: ({ agency, rider }): PromoAllocation[] =>
      agency.promoAllocations.where({ userId: rider.id }),
  }),

  answer('POST /promoAllocations', {
    body: { userId: z.uuid(), code: z.string() },
    status: 201,
    reply({ world, agency, rider, body: { userId, code } }): PromoAllocation {
      if (userId !== rider.id) throw new ForbiddenError()
      const now = world.clock.now()
      const [promo] = agency.promos.where({ status: 'enabled', code })
      if (!promo) throw new ValidationError('This promo code does not exist')
      if (promo.expiryTs <= now) throw new ValidationError('This promo code has expired')
      if (agency.promoAllocations.where({ userId, promoId: promo.id }).length) {
        throw new ValidationError('You have already used this promo code')
      }
      return giveRider(world, agency, rider, promo)
    },
  }),
]
