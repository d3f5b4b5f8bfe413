/*
 * Lists a rider's requests and the journeys still ahead or under way. Each answer is bound to the
 * rider of the session, whatever id the query names.
 */
import { z } from 'zod'

import type { Request } from '@quillon/api-client/records/request'
import { RequestStatus } from '@quillon/domain-logic/request'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import { flag, listOf } from '../core/query'

/** The rider's booked rides and journeys. */
export const trips = [
  listAnswer('GET /requests', {
    filters: {
      status: listOf(z.enum(RequestStatus)).optional(),
      isPartOfJourney: flag.optional(),
    },
    rows({ agency, rider, query }): Request[] {
      // A request belongs to a journey if it is one of its legs, so the ids of all legs are
      // gathered first.
      const inJourneys = agency.journeys.all.flatMap(({ legs }) => legs.map(({ id }) => id))
      // Without isPartOfJourney the membership is compared with itself, which lets each request
      // through; false keeps only those outside journeys.
      return agency.requests
        .where({ riderId: rider.id })
        .filter(({ status }) => query.status?.includes(status) ?? true)
        .filter(
          ({ id }) =>
            inJourneys.includes(id) === (query.isPartOfJourney ?? inJourneys.includes(id)),
        )
    },
  }),

  answer('GET /requests/:id', {
    reply: ({ agency, rider, params }): Request =>
      agency.requests.get(params.id, { riderId: rider.id }),
  }),

  listAnswer('GET /journeys/active', {
    filters: { riderId: z.uuid().optional() },
    // The current end time counts before the first planned one, so a delayed journey stays active.
    // One that ends exactly now is left out.
    rows: ({ agency, rider, world }) =>
      agency.journeys
        .where({ riderId: rider.id })
        .filter(
          ({ cancelledTs, scheduledEndTs, initialScheduledEndTs }) =>
            !cancelledTs && (scheduledEndTs ?? initialScheduledEndTs) > world.clock.now(),
        ),
  }),
]
