/*
 * Lists and records a rider's answers to the terms of outside fleets. Fleets are found through the
 * services that link to them, not in a store of their own.
 */
import { z } from 'zod'

import type { UserFleetAgreement } from '@quillon/api-client/client/userFleetAgreements'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { NotFoundError } from '@quillon/error-types/NotFoundError'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'

/** Whether riders accept the terms of outside fleets. Every answer is kept. */
export const fleets = [
  listAnswer('GET /userFleetAgreements', {
    filters: { userId: z.uuid().optional() },
    // Asking for somebody else's agreements gives an empty list, whereas giving an answer in
    // another's name is an error.
    rows: ({ agency, rider, query }) =>
      query.userId && query.userId !== rider.id
        ? []
        : agency.fleetAgreements.where({ userId: rider.id }),
  }),

  answer('POST /userFleetAgreements', {
    body: {
      agreed: z.boolean(),
      fleetId: z.uuid(),
      userId: z.uuid(),
      createdInterface: z.enum(CreatedInterface),
    },
    status: 201,
    reply({ world, agency, rider, body }): UserFleetAgreement {
      const { fleetId, ...given } = body
      if (given.userId !== rider.id) throw new ForbiddenError()
      // A fleet linked to several services turns up several times, and the first match is taken.
      // One that no service links to counts as not found.
      const fleetStub = agency.services.all
        .flatMap(({ linkedFleets }) => linkedFleets)
        .find(({ id }) => id === fleetId)
      if (!fleetStub) throw new NotFoundError('fleet', { metadata: { id: fleetId } })
      // A new record is added even if the rider has answered for this fleet before.
      return agency.fleetAgreements.add({
        ...world.stamp(),
        ...given,
        fleetStub,
        lastAskedTs: world.clock.now(),
        creatorId: rider.id,
      })
    },
  }),
]
