/*
 * Answers the rider app's report of where a rider is on a request: the body comes back with the
 * request's id, and the reply itself stores nothing.
 */
import { NotFoundError } from '@quillon/error-types/NotFoundError'
import {
  riderLocationBodySchema,
  type RiderLocationResponse,
} from '@quillon/rider-app-client/riderLocation'

import { requestsOf } from './requests'
import { answer } from '../core/answer'

/** The rider app's own back end. */
export const riderApp = [
  answer('POST /riderApp/rider/location/:requestId', {
    body: riderLocationBodySchema.shape,
    reply({ params, body, ...asked }): RiderLocationResponse {
      const isKnown = requestsOf(asked).some(({ id }) => id === params.requestId)
      if (!isKnown) throw new NotFoundError('request', { metadata: params })
      // The id from the path comes last, so it wins over a field of that name in the body.
      return { ...body, requestId: params.requestId }
    },
  }),
]
