import { z } from 'zod'

import type { CustomReviewTag, Review } from '@quillon/api-client/records/review'
import type { Tip, TipPolicy } from '@quillon/api-client/records/tip'
import { Currency } from '@quillon/currency/Currency'
import { RequestStatus } from '@quillon/domain-logic/request'
import { TipValidation } from '@quillon/domain-logic/tip'
import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { ConflictError, ValidationError } from '@quillon/error-types/requestErrors'

import { requestOf } from './requests'
import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import { preparePayment } from '../core/pay'

/** What riders say of their rides, and give their drivers. Each ride has one of each. */
export const reviews = [
  listAnswer('GET /customReviewTags', {
    rows: ({ agency }): CustomReviewTag[] => agency.reviewTags.all,
  }),

  answer('POST /reviews', {
    body: {
      rating: z.number().min(0).max(1).optional(),
      comment: z.string().max(2048).nullish(),
      tags: z.array(z.string()).optional(),
      requestId: z.uuid(),
      reviewerId: z.uuid(),
    },
    status: 201,
    reply(asked): Review {
      const { world, agency, rider, body } = asked
      const request = requestOf(asked, body.requestId)
      if (body.reviewerId !== rider.id || request.status !== RequestStatus.Completed) {
        throw new ValidationError('This ride cannot be reviewed')
      }
      if (agency.reviews.where({ requestId: request.id }).length) throw new ConflictError()
      const review = agency.reviews.add({
        ...world.stamp(),
        ...body,
        rating: body.rating ?? null,
        comment: body.comment ?? null,
        revieweeId: request.driverId ?? null,
        reviewee: request.driver ?? null,
        completed: true,
      })
      const { id, createdAt, updatedAt, rating, comment, completed, tags } = review
      agency.requests.change(request, {
        shouldRiderReview: false,
        reviewByRider: { id, createdAt, updatedAt, rating, comment, completed, tags },
      })
      return review
    },
  }),

  answer('GET /tipPolicies/:id', {
    reply: ({ agency, params }): TipPolicy => agency.tipPolicies.get(params.id),
  }),

  answer('GET /requests/:id/tip', {
    reply(asked): Tip {
      const { id } = requestOf(asked, asked.params.id)
      const tip = asked.agency.tips.get(id)
      if (!tip) throw new NotFoundError('tip', { metadata: { requestId: id } })
      return tip
    },
  }),

  answer('POST /requests/:id/tip', {
    body: { amount: z.int().min(0), currency: z.enum(Currency) },
    status: 201,
    reply(asked): Tip {
      const { world, agency, rider, params, body } = asked
      const request = requestOf(asked, params.id)
      if (request.status !== RequestStatus.Completed) {
        throw new ValidationError('This ride cannot be tipped yet')
      }
      if (body.amount && TipValidation.isAmountBelowMinimum(body.amount, body.currency)) {
        throw new ValidationError('The tip is too small to be charged')
      }
      if (agency.tips.has(request.id)) throw new ConflictError()
      const { paymentMethodId } = request
      preparePayment(world, agency, rider, { paymentMethodId }, body).take({
        requestId: request.id,
      })
      agency.tips.set(request.id, body)
      return body
    },
  }),
]
