import { z } from 'zod'

import type { ChangedFare } from '@quillon/api-client/client/requests'
import type { Request } from '@quillon/api-client/records/request'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import { RequestAccessibilityFeatureSchema } from '@quillon/domain-logic/accessibility'
import { RequestStatus } from '@quillon/domain-logic/request'
import { RiderTypeSchema } from '@quillon/domain-logic/rider'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { InsufficientChargeError, PaymentMethodError } from '@quillon/error-types/paymentErrors'
import { ConflictError, ValidationError } from '@quillon/error-types/requestErrors'
import { buildLineString } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'
import { pointSchema } from '@quillon/geometry/schemas'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import { flag, listOf } from '../core/query'
import type { Agency, World } from '../core/World'
import { advanceRide, bookRide } from '../rides/bookRide'
import { countRiders, fareFor } from '../rides/estimateRide'
import { findVehicle } from '../rides/Ride'

type Asked = { world: World; agency: Agency; rider: RiderMeResponse }

/** The rides that the rider booked or was booked, as they stand now. */
export function requestsOf({ world, agency, rider }: Asked): Request[] {
  const requests = agency.requests.all.filter(
    ({ riderId, creatorId }) => riderId === rider.id || creatorId === rider.id,
  )
  for (const request of requests) {
    const ride = agency.rides.find(request.estimateId)
    if (ride) advanceRide(request, ride, world.clock.now())
  }
  return requests
}

function requestOf(asked: Asked, id: string): Request {
  const known = requestsOf(asked).find((request) => request.id === id)
  return known ?? asked.agency.requests.get(id, { riderId: asked.rider.id })
}

const notes = z.string().max(2048).nullish()
const riders = z.array(RiderTypeSchema.strict()).min(1)
const accessibilityFeatures = z.array(RequestAccessibilityFeatureSchema.strict())

/** Either a charge that the app has made, or the method that the platform is to charge. */
const payment = {
  chargeId: z.uuid().optional(),
  paymentMethodId: z.uuid().nullish(),
}
type Payment = z.output<z.ZodObject<typeof payment>>

export const newRideFields = {
  riderId: z.uuid(),
  estimateId: z.uuid(),
  originalRequestedTs: z.number().nullable(),
  requestedPickupAddress: z.string(),
  requestedPickupLocation: pointSchema.strict(),
  requestedDropoffAddress: z.string(),
  requestedDropoffLocation: pointSchema.strict(),
  riders,
  accessibilityFeatures: accessibilityFeatures.optional(),
  paymentMethodTypeId: z.uuid().nullish(),
  notes,
  pickupNotes: notes,
  dropoffNotes: notes,
  metadata: z.record(z.string(), z.unknown()).optional(),
  lockedToDutyId: z.uuid().nullish(),
  ...payment,
}
type NewRide = z.output<z.ZodObject<typeof newRideFields>>

function checkPayment({ agency, rider }: Asked, { chargeId, paymentMethodId }: Payment) {
  if ((chargeId === undefined) === (paymentMethodId === undefined)) {
    throw new ValidationError('Either chargeId or paymentMethodId must be given')
  }
  if (paymentMethodId && agency.paymentMethods.find(paymentMethodId)?.userId !== rider.id) {
    throw new PaymentMethodError(() => 'This payment method cannot be used')
  }
}

const mayBookFor = ({ agency, rider }: Asked, riderId: string) =>
  riderId === rider.id ||
  agency.representatives
    .where({ representativeId: rider.id, status: 'active' })
    .some(({ representeeId }) => representeeId === riderId)

/** Books what the rider was offered; an offer can be taken once. */
export function bookFor(asked: Asked, body: NewRide): Request {
  const { world, agency, rider } = asked
  if (!mayBookFor(asked, body.riderId)) throw new ForbiddenError()
  checkPayment(asked, body)
  const ride = agency.rides.get(body.estimateId)
  if (agency.requests.where({ estimateId: ride.id }).length) throw new ConflictError()
  return bookRide(world, agency, ride, {
    ...body,
    creatorId: rider.id,
    paymentMethodId: body.paymentMethodId ?? null,
  })
}

const partyChange = {
  riders: riders.optional(),
  accessibilityFeatures: accessibilityFeatures.optional(),
}

function priceChange(agency: Agency, request: Request, party = request.riders): ChangedFare {
  const fare = fareFor(agency, party)
  const requiresNewCharge = request.prepaid && fare.total > request.fare.total
  return { fare, fareRedemptions: [], requiresNewCharge }
}

/** The rider's booked rides, and where their vehicles are. */
export const requests = [
  listAnswer('GET /requests', {
    filters: {
      status: listOf(z.enum(RequestStatus)).optional(),
      isPartOfJourney: flag.optional(),
    },
    rows(asked): Request[] {
      const { agency, query } = asked
      const inJourneys = agency.journeys.all.flatMap(({ legs }) => legs.map(({ id }) => id))
      return requestsOf(asked)
        .filter(({ status }) => query.status?.includes(status) ?? true)
        .filter(
          ({ id }) =>
            inJourneys.includes(id) === (query.isPartOfJourney ?? inJourneys.includes(id)),
        )
    },
  }),

  answer('POST /requests', {
    body: newRideFields,
    status: 201,
    reply: (asked): Request => bookFor(asked, asked.body),
  }),

  answer('GET /requests/:id', { reply: (asked): Request => requestOf(asked, asked.params.id) }),

  answer('PATCH /requests/:id', {
    body: { ...partyChange, ...payment },
    reply(asked): Request {
      const { agency, params, body } = asked
      const request = requestOf(asked, params.id)
      const { fare, requiresNewCharge } = priceChange(agency, request, body.riders)
      const { chargeId, paymentMethodId, ...party } = body
      if (chargeId || paymentMethodId) checkPayment(asked, body)
      else if (requiresNewCharge) throw new InsufficientChargeError()
      const numRiders = countRiders(party.riders ?? request.riders)
      return agency.requests.change(request, { ...party, numRiders, fare })
    },
  }),

  answer('POST /requests/:id/fareEstimate', {
    body: partyChange,
    status: 200,
    reply: (asked): ChangedFare =>
      priceChange(asked.agency, requestOf(asked, asked.params.id), asked.body.riders),
  }),

  answer('GET /requests/:id/vehicleLocation', {
    reply(asked) {
      const ride = asked.agency.rides.get(requestOf(asked, asked.params.id).estimateId)
      const nowTs = asked.world.clock.now()
      const { position, bearing } = findVehicle(ride, nowTs)
      return {
        location: { type: 'Point', coordinates: position },
        locationUpdatedTs: nowTs,
        /** From -180 to 180. */
        bearing: Math.round(((bearing + 180) % 360) - 180),
        isDriverOnBreak: false,
      }
    },
  }),

  answer('GET /requests/:id/currentRoute', {
    reply(asked) {
      const ride = asked.agency.rides.get(requestOf(asked, asked.params.id).estimateId)
      const encode = ({ line }: typeof ride.toPickup) =>
        PolylineUtils.encodeLineString(buildLineString(line))
      const isOnBoard = asked.world.clock.now() >= ride.boardedTs
      return {
        polylines: {
          routeToPickup: isOnBoard ? null : encode(ride.toPickup),
          routeToDropoff: encode(ride.toDropoff),
        },
        stopovers: [],
      }
    },
  }),
]
