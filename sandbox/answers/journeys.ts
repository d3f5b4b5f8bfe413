import { z } from 'zod'

import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { LegMode } from '@quillon/api-client/vocabulary/journey'
import { RequestAccessibilityFeatureSchema } from '@quillon/domain-logic/accessibility'
import { RequestIntentType } from '@quillon/domain-logic/request'
import { RiderTypeSchema } from '@quillon/domain-logic/rider'
import { pointSchema } from '@quillon/geometry/schemas'

import { bookFor, newRideFields } from './requests'
import { answer } from '../core/answer'
import { listAnswer } from '../core/list'

const text = z.string()
const ts = z.number()
const seconds = z.number()
const place = pointSchema.strict()
const optionalText = text.nullish()

const everyLeg = { directionId: text.optional(), tripGtfsId: optionalText }

const walk = z.strictObject({
  ...everyLeg,
  mode: z.literal(LegMode.Walk),
  duration: seconds,
  travelDistanceM: z.number(),
  polyline: text,
})

const onDemand = z.strictObject({
  ...everyLeg,
  ...newRideFields,
  mode: z.literal(LegMode.OnDemand),
  numRiders: z.int().min(1),
})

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

/** Journeys of several legs. Their on-demand legs are booked rides like any other. */
export const journeys = [
  listAnswer('GET /journeys/active', {
    filters: { riderId: z.uuid().optional() },
    rows: ({ agency, rider, world }) =>
      agency.journeys
        .where({ riderId: rider.id })
        .filter(
          ({ cancelledTs, scheduledEndTs, initialScheduledEndTs }) =>
            !cancelledTs && (scheduledEndTs ?? initialScheduledEndTs) > world.clock.now(),
        ),
  }),

  answer('GET /journeys/:id', {
    reply: ({ agency, rider, params }): MultimodalJourney =>
      agency.journeys.get(params.id, { riderId: rider.id }),
  }),

  answer('POST /journeys', {
    body: newJourney,
    status: 201,
    reply(asked): MultimodalJourney {
      const legs = asked.body.legs.map((leg) =>
        leg.mode === LegMode.OnDemand ? { ...bookFor(asked, leg), mode: leg.mode } : leg,
      )
      return asked.agency.journeys.add({
        ...asked.world.stamp(),
        ...asked.body,
        legs,
        cancelledTs: null,
        cancelledBy: null,
        cancellationReason: null,
      })
    },
  }),
]
