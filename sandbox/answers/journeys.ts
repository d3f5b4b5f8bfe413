/*
 * Books, shows and cancels journeys made of several legs. The agency stores the journey, while its
 * on-demand legs also exist as requests of their own, tied to the leg by id. Reading therefore
 * starts from journeysOf, which puts the current state of each ride into its leg, and booking and
 * cancelling read the journey back the same way before they answer. Whether a journey is over is
 * worked out from the clock at each call, not stored.
 */
import { z } from 'zod'

import type {
  MultimodalJourney,
  MultimodalJourneySummary,
} from '@quillon/api-client/records/journey'
import type { JourneyLeg } from '@quillon/api-client/records/journeyLeg'
import type { Request } from '@quillon/api-client/records/request'
import { RequestCancelledBy } from '@quillon/api-client/vocabulary/cancellation'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { LegMode, ListJourneyType } from '@quillon/api-client/vocabulary/journey'
import { RequestAccessibilityFeatureSchema } from '@quillon/domain-logic/accessibility'
import { RequestIntentType } from '@quillon/domain-logic/request'
import { RiderTypeSchema } from '@quillon/domain-logic/rider'
import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { ConflictError } from '@quillon/error-types/requestErrors'
import { pointSchema } from '@quillon/geometry/schemas'

import { newRideFields, requestsOf } from './requests'
import { answer, type Asked } from '../core/answer'
import { listAnswer } from '../core/list'
import { bookJourney } from '../rides/bookJourney'
import { cancelRide, mayCancel } from '../rides/cancelRide'

/**
 * These names only tell what a field means; ts and seconds check the same thing, that it is a
 * number.
 */
const text = z.string()
const ts = z.number()
const seconds = z.number()
const place = pointSchema.strict()
const optionalText = text.nullish()

/**
 * Spread into each kind of leg, because the legs are strict and refuse any field that isn't
 * listed.
 */
const everyLeg = { directionId: text.optional(), tripGtfsId: optionalText }

const walk = z.strictObject({
  ...everyLeg,
  mode: z.literal(LegMode.Walk),
  duration: seconds,
  travelDistanceM: z.number(),
  polyline: text,
})

/**
 * Takes the fields of a newly booked ride, as the leg becomes one. The numRiders given here
 * replaces any field of that name among them.
 */
const onDemand = z.strictObject({
  ...everyLeg,
  ...newRideFields,
  mode: z.literal(LegMode.OnDemand),
  numRiders: z.int().min(1),
})

/**
 * The array of z.never() accepts only an empty list, so a journey sent with next departures is
 * refused.
 */
const fixedRoute = z.strictObject({
  ...everyLeg,
  mode: z.enum([LegMode.Bus, LegMode.Train, LegMode.Tram, LegMode.Bicycle]),
  startTs: ts,
  startMinTs: ts,
  startMaxTs: ts,
  endTs: ts,
  endMinTs: ts,
  endMaxTs: ts,
  initialStartTs: ts,
  initialStartMinTs: ts,
  initialStartMaxTs: ts,
  initialEndTs: ts,
  initialEndMinTs: ts,
  initialEndMaxTs: ts,
  pickupAddress: text,
  pickupLocation: place,
  dropoffAddress: text,
  dropoffLocation: place,
  polyline: text,
  routeShortName: text,
  routeLongName: text,
  routeColor: optionalText,
  routeTextColor: optionalText,
  headsign: optionalText,
  routeGtfsId: optionalText,
  steps: z.array(z.strictObject({ name: text, location: place, gtfsId: text.nullable() })),
  nextDepartures: z.array(z.never()),
  interlineWithPreviousLeg: z.boolean(),
})

/**
 * A journey needs at least one rider and one leg. The mode of a leg picks the schema it is checked
 * against, so a walk with a bus leg's fields fails.
 */
const newJourney = {
  riderId: z.uuid(),
  createdInterface: z.enum(CreatedInterface),
  intentType: z.enum(RequestIntentType),
  requestedTs: ts,
  requestedStartAddress: text,
  requestedStartLocationName: text,
  requestedStartLocation: place,
  requestedEndAddress: text,
  requestedEndLocationName: text,
  requestedEndLocation: place,
  initialScheduledStartTs: ts,
  initialScheduledMinStartTs: ts,
  initialScheduledMaxStartTs: ts,
  initialScheduledEndTs: ts,
  initialScheduledMinEndTs: ts,
  initialScheduledMaxEndTs: ts,
  scheduledStartTs: ts,
  scheduledMinStartTs: ts,
  scheduledMaxStartTs: ts,
  scheduledEndTs: ts,
  scheduledMinEndTs: ts,
  scheduledMaxEndTs: ts,
  riders: z.array(RiderTypeSchema.strict()).min(1),
  accessibilityFeatures: z.array(RequestAccessibilityFeatureSchema.strict()),
  legs: z.array(z.discriminatedUnion('mode', [walk, onDemand, fixedRoute])).min(1),
}

/**
 * Legs that aren't on-demand, or have no id, are passed over: a walk, a ride with id "a" and a bus
 * give just ["a"].
 */
const rideIdsOf = ({ legs }: MultimodalJourney) =>
  legs.flatMap(({ mode, id }) => (mode === LegMode.OnDemand && id ? [id] : []))

/** A leg tells of its ride what the journey itself doesn't. */
function asLeg({
  riderId,
  representativeId,
  recurrenceInstanceDirection,
  misbookings,
  ...ride
}: Request): JourneyLeg {
  // A request has no leg mode of its own that the legs could be told apart by, so it is set here;
  // rideIdsOf relies on it after the rides are put in.
  return { ...ride, mode: LegMode.OnDemand }
}

/** The journeys that the rider booked or was booked, with their rides as they stand now. */
function journeysOf(asked: Asked): MultimodalJourney[] {
  const { agency, rider } = asked
  // Keyed by request id, so that each leg finds its ride without a search through all requests. A
  // leg with no matching ride, such as a walk, stays as stored. The journeys returned are new
  // objects; changing them doesn't change the store.
  const rides = new Map(requestsOf(asked).map((request) => [request.id, asLeg(request)]))
  return agency.journeys.all
    .filter(
      ({ riderId, representativeId }) => riderId === rider.id || representativeId === rider.id,
    )
    .map((journey) => ({
      ...journey,
      legs: journey.legs.map((leg) => rides.get(leg.id ?? '') ?? leg),
    }))
}

/**
 * Searches only the rider's own journeys, so somebody else's id gives the same error as one that
 * doesn't exist.
 */
function journeyOf(asked: Asked, id: string): MultimodalJourney {
  const journey = journeysOf(asked).find((each) => each.id === id)
  if (!journey) throw new NotFoundError('journey', { metadata: { id } })
  return journey
}

/**
 * A cancelled journey is over at once. Otherwise the latest end counts, or the first planned one
 * if there is no current one: with an end of 1000 it is still running at 1000 and over at 1001.
 */
const isOver = (
  { cancelledTs, scheduledMaxEndTs, initialScheduledMaxEndTs }: MultimodalJourney,
  nowTs: number,
) => Boolean(cancelledTs) || (scheduledMaxEndTs ?? initialScheduledMaxEndTs) < nowTs

/**
 * The names taken out but not used are the fields that a summary leaves out. The legs shrink to
 * the ids of their rides.
 */
function summarize(journey: MultimodalJourney): MultimodalJourneySummary {
  const { representativeId, createdInterface, riders, accessibilityFeatures, legs, ...rest } =
    journey
  return { ...rest, requestIds: rideIdsOf(journey) }
}

/** Journeys of several legs. Their on-demand legs are booked rides like any other. */
export const journeys = [
  listAnswer('GET /journeys', {
    filters: {
      riderId: z.uuid().optional(),
      requestId: z.uuid().optional(),
      listType: z.enum(ListJourneyType).optional(),
    },
    rows(asked): MultimodalJourneySummary[] {
      const { riderId, requestId, listType } = asked.query
      // The filters add up, and a missing one lets everything through. The list type "past" keeps
      // the journeys that are over, and any other type keeps those that aren't.
      return journeysOf(asked)
        .filter(
          (journey) =>
            (!riderId || journey.riderId === riderId) &&
            (!requestId || rideIdsOf(journey).includes(requestId)) &&
            (!listType || isOver(journey, asked.world.clock.now()) === (listType === 'past')),
        )
        .map(summarize)
    },
  }),

  listAnswer('GET /journeys/active', {
    filters: { riderId: z.uuid().optional() },
    // This path must stay ahead of the one with ":id", which would otherwise take "active" for an
    // id, as the first fitting answer is used.
    rows: (asked) =>
      journeysOf(asked).filter(
        (journey) =>
          (!asked.query.riderId || journey.riderId === asked.query.riderId) &&
          !isOver(journey, asked.world.clock.now()),
      ),
  }),

  answer('GET /journeys/:id', {
    reply: (asked): MultimodalJourney => journeyOf(asked, asked.params.id),
  }),

  answer('POST /journeys', {
    body: newJourney,
    status: 201,
    reply(asked): MultimodalJourney {
      // Only the id is kept from the booking; reading the journey again gives legs that carry
      // their booked rides.
      const { id } = bookJourney(asked, asked.body)
      return journeyOf(asked, id)
    },
  }),

  answer('PATCH /journeys/:id', {
    body: { cancelledBy: z.enum(RequestCancelledBy), cancellationReason: text },
    reply(asked): MultimodalJourney {
      const { world, agency, params, body } = asked
      const journey = journeyOf(asked, params.id)
      // Stops a second cancellation, which would otherwise overwrite the time and reason of the
      // first.
      if (isOver(journey, world.clock.now())) throw new ConflictError()
      for (const id of rideIdsOf(journey)) {
        const request = agency.requests.get(id)
        // A ride that can no longer be cancelled is skipped rather than failing the whole, so the
        // journey is cancelled around it.
        if (!mayCancel(request)) continue
        cancelRide(world, agency, request, {
          fault: 'riderFault',
          cancelledBy: body.cancelledBy,
          reason: body.cancellationReason,
          notes: null,
        })
      }
      // The stored journey is fetched again because the one above is a copy with rides put into
      // its legs.
      agency.journeys.change(agency.journeys.get(journey.id), {
        ...body,
        cancelledTs: world.clock.now(),
      })
      // Read anew, since the copy from before the loop still shows the rides as they were.
      return journeyOf(asked, journey.id)
    },
  }),
]
