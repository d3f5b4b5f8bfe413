/*
 * Keeps the places that a rider has saved. Listing, adding, changing and removing all work on the
 * agency's store with the id of the rider who asks.
 */
import { z } from 'zod'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'
import { pointSchema } from '@quillon/geometry/schemas'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import type { Agency } from '../core/World'

/**
 * Changing and removing both look a place up through here, so the owner condition stays the same
 * for the two.
 */
const own = (agency: Agency, rider: { id: string }, id: string) =>
  agency.favoriteLocations.get(id, { userId: rider.id })

/**
 * Shared by POST and PATCH: POST needs the address, location and type, while PATCH makes each
 * field optional.
 */
const fields = {
  address: z.string().max(2048),
  location: pointSchema.strict(),
  type: z.enum(FavoriteLocationType),
  name: z.string().nullish(),
  userId: z.uuid().optional(),
  locationNotes: z.string().max(2048).nullish(),
}

export const favoriteLocations = [
  listAnswer('GET /favoriteLocations', {
    filters: { userId: z.uuid().optional(), type: z.enum(FavoriteLocationType).optional() },
    rows: ({ agency, rider, query: { type } }) =>
      agency.favoriteLocations.where({ userId: rider.id, type }),
  }),

  answer('POST /favoriteLocations', {
    body: fields,
    status: 201,
    // The rider's id comes after the body, so it wins over any userId that was sent.
    reply: ({ world, agency, rider, body }): FavoriteLocation =>
      agency.favoriteLocations.add({ ...world.stamp(), ...body, userId: rider.id }),
  }),

  answer('PATCH /favoriteLocations/:id', {
    body: z.object(fields).partial().shape,
    reply: ({ agency, rider, params, body }): FavoriteLocation =>
      agency.favoriteLocations.change(own(agency, rider, params.id), body),
  }),

  answer('DELETE /favoriteLocations/:id', {
    reply: ({ agency, rider, params }) =>
      agency.favoriteLocations.remove(own(agency, rider, params.id)),
  }),
]
