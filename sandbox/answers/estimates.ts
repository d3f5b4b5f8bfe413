/*
 * Tells riders which services run between two places and at what price, which booking options one
 * service has, and which journeys a planner finds. Each answer first checks the party, then turns
 * the flat query into places with the longitude first. The list of services and the booking
 * options share one test of what is bookable, so that a service can't be booked for a trip for
 * which it wouldn't be listed. Nothing is stored here; the work on fares, hours and options is
 * left to the ride modules.
 */
import { z } from 'zod'

import type { BookingOptions } from '@quillon/api-client/records/bookingOption'
import type { EstimateService } from '@quillon/api-client/records/estimate'
import type { JourneyOption } from '@quillon/api-client/records/journeyOption'
import type { Service } from '@quillon/api-client/records/service'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { RequestAccessibilityFeatureSchema } from '@quillon/domain-logic/accessibility'
import { RiderSemantics, RiderTypeSchema } from '@quillon/domain-logic/rider'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { ValidationError } from '@quillon/error-types/requestErrors'
import { ServiceUnavailableError } from '@quillon/error-types/serviceErrors'

import { answer, type Asked } from '../core/answer'
import { flag, json, latitude, longitude, number } from '../core/query'
import type { Agency } from '../core/World'
import { mayBookFor } from '../rides/bookFor'
import { findBookingOptions } from '../rides/bookingOptions'
import { rulesOf } from '../rides/dispatchRules'
import { isServed } from '../rides/estimateRide'
import { fareFor } from '../rides/fares'
import { planJourneys } from '../rides/planJourneys'
import { findServiceHours } from '../rides/serviceHours'

/** Who travels; riders and needs come as JSON texts. */
const partyQuery = {
  riderId: z.uuid(),
  createdInterface: z.enum(CreatedInterface),
  paymentMethodTypeId: z.uuid().optional(),
  numRiders: number.pipe(z.int().min(1)),
  riders: z.array(json.pipe(RiderTypeSchema.strict())).optional(),
  accessibilityFeatures: z.array(json.pipe(RequestAccessibilityFeatureSchema.strict())).optional(),
}

/**
 * Shared by the two answers about services. Journey options name their coordinates differently and
 * take only the party fields.
 */
const tripQuery = {
  ...partyQuery,
  requestedPickupAddress: z.string().max(2048).optional(),
  requestedPickupLatitude: latitude,
  requestedPickupLongitude: longitude,
  requestedDropoffAddress: z.string().max(2048).optional(),
  requestedDropoffLatitude: latitude,
  requestedDropoffLongitude: longitude,
}
/**
 * The output type is the one after parsing, so numRiders is a number here although it arrives as
 * text.
 */
type TripQuery = z.output<z.ZodObject<typeof tripQuery>>

/**
 * Throws if the rider may not book for riderId, or if the count and the list of riders disagree:
 * numRiders 2 with riders that add up to 3 is refused. Without a list there is nothing to compare,
 * and numRiders stands alone. The permission comes first, so a stranger's request fails as
 * forbidden whatever its numbers are.
 */
function checkParty(
  asked: Asked,
  { riderId, numRiders, riders }: Pick<TripQuery, 'riderId' | 'numRiders' | 'riders'>,
) {
  if (!mayBookFor(asked, riderId)) throw new ForbiddenError()
  if (riders && RiderSemantics.getNumRiders(riders) !== numRiders) {
    throw new ValidationError('numRiders is not the number of riders')
  }
}

/**
 * Positions are longitude first, the reverse of how people say them: latitude 52.5 and longitude
 * 13.4 give [13.4, 52.5]. Swapping them would still satisfy the types but move the trip elsewhere.
 */
const placesOf = (query: TripQuery) => ({
  from: {
    position: [query.requestedPickupLongitude, query.requestedPickupLatitude] as [number, number],
    address: query.requestedPickupAddress,
  },
  to: {
    position: [query.requestedDropoffLongitude, query.requestedDropoffLatitude] as [number, number],
    address: query.requestedDropoffAddress,
  },
})

/** Services that riders can book, between places where they run. */
const servicesFor = (agency: Agency, places: ReturnType<typeof placesOf>) =>
  agency.services.all.filter(
    (service) =>
      service.status === 'enabled' &&
      service.availableToInterfaces.includes('riderInterface') &&
      isServed(agency, service, places.from, places.to),
  )

/**
 * Joins a service's own settings with what depends on the request: the fare for these riders and
 * the hours counted from nowTs. Without riders the fare is that of the default ones, copied into a
 * new array so that the shared constant isn't handed on. Optional limits become null and a missing
 * minimum distance becomes 0.
 */
const describe = (
  agency: Agency,
  service: Service,
  nowTs: number,
  { riders = [...RiderSemantics.DEFAULT_RIDERS] }: Pick<TripQuery, 'riders'>,
): EstimateService => {
  // The total and currency of this fare are repeated below as priceAmount and priceCurrency, so
  // both forms of the price must come from this one call.
  const { fare, fareRedemptions } = fareFor(agency, service.id, riders)
  return {
    serviceId: service.id,
    serviceType: service.type,
    serviceName: service.name,
    serviceExternalName: service.externalName,
    serviceDescription: service.description,
    serviceBrand: { photoUrl: agency.organization.logoUrl ?? '', name: service.name },
    serviceTimeRules: service.timeRules,
    serviceTimezone: service.timezone,
    serviceStartDate: service.startDate,
    serviceEndDate: service.endDate,
    serviceExclusionDates: service.exclusionDates,
    serviceDefaultFlexibility: service.scheduledSearchFlexLeaveAtForward,
    serviceAvailabilityRanges: findServiceHours(service, nowTs, 7),
    serviceEarliestOnDemandTs: nowTs,
    serviceEarliestSchedulableTs: nowTs,
    serviceAccessibilityFeatures: service.accessibilityFeatures,
    priceAmount: fare.total,
    priceTax: 0,
    priceCurrency: fare.currency,
    serviceAllowScheduledLeaveAtBooking: service.allowScheduledLeaveAtBooking,
    serviceAllowScheduledArriveByBooking: service.allowScheduledArriveByBooking,
    fare,
    fareRedemptions,
    serviceRiderTypes: service.riderTypes,
    serviceLinkedFleets: service.linkedFleets,
    serviceEnabledPaymentMethodTypes: service.enabledPaymentMethodTypes,
    serviceIsCashEnabled: service.isCashEnabled,
    serviceMaxRiders: service.maxRiders ?? null,
    serviceMaxRidersOtherInterfaces: service.maxRidersOtherInterfaces ?? null,
    serviceIsTippingEnabled: service.enableTipping,
    tipPolicyId: service.tipPolicyId,
    serviceShowPickupDropoffWindows: service.showPickupDropoffWindows,
    serviceScheduledRequestFlexWindowType: service.scheduledRequestFlexWindowType,
    allowUnmatchedRequests: service.allowUnmatchedRequests,
    allowCreatingNewUnmatchedRequests: service.allowCreatingNewUnmatchedRequests,
    allowedAdminTripTypes: service.allowedAdminTripTypes,
    serviceMinTripDistanceMeters: service.minTripDistanceMeters ?? 0,
  }
}

/** What riders can book, before they book it. */
export const estimates = [
  answer('GET /estimates/services', {
    query: tripQuery,
    reply(asked): { services: EstimateService[] } {
      const { world, agency, query } = asked
      checkParty(asked, query)
      // The clock is read once, so all services in one answer are described for the same moment.
      const nowTs = world.clock.now()
      const services = servicesFor(agency, placesOf(query))
      return { services: services.map((service) => describe(agency, service, nowTs, query)) }
    },
  }),

  answer('GET /estimates/bookingOptions', {
    query: {
      ...tripQuery,
      serviceId: z.uuid(),
      deepSearch: flag.optional(),
      requestedPickupTs: number.pipe(z.int()).optional(),
      requestedDropoffTs: number.pipe(z.int()).optional(),
    },
    // The checks run from the request itself to the service: party, times, size, availability,
    // then kind of booking. The first that fails decides the error, so moving one changes what a
    // client is told when several things are wrong.
    reply(asked): BookingOptions {
      const { world, agency, query } = asked
      const { requestedPickupTs: pickupTs, requestedDropoffTs: dropoffTs } = query
      checkParty(asked, query)
      // Neither time may be given as well, which asks for a ride without a set time.
      if (pickupTs !== undefined && dropoffTs !== undefined) {
        throw new ValidationError('Either requestedPickupTs or requestedDropoffTs may be given')
      }
      const places = placesOf(query)
      const service = agency.services.get(query.serviceId)
      // A pickup time may lie in the past by as much as the service's flexibility: with pickupTs
      // 1000 and a flexibility of 300, the request is refused from 1301 on. A dropoff time gets no
      // such leeway. With neither, the limit is Infinity and the check passes.
      const latestTs = pickupTs && pickupTs + service.scheduledSearchFlexLeaveAtForward
      if (world.clock.now() > (latestTs ?? dropoffTs ?? Infinity)) {
        throw new ValidationError('The requested time has passed')
      }
      // A service without maxRiders has no upper limit. With a limit of 4, a party of 4 passes and
      // one of 5 is refused.
      if (query.numRiders > (service.maxRiders ?? Infinity)) {
        throw new ValidationError(`${service.name} takes up to ${service.maxRiders} riders`)
      }
      // The search goes by identity, so the service fetched by id has to be the very object that
      // the agency's list holds; a copy would count as unavailable.
      if (rulesOf(agency, service.id).isDown || !servicesFor(agency, places).includes(service)) {
        throw new ServiceUnavailableError(() => `${service.name} is not available for this trip`)
      }
      // Each half only matters if its time was given, so a request without any time passes both.
      const mayBeBooked =
        (pickupTs === undefined || service.allowScheduledLeaveAtBooking) &&
        (dropoffTs === undefined || service.allowScheduledArriveByBooking)
      if (!mayBeBooked) throw new ValidationError(`${service.name} takes no rides for such a time`)
      // The places and the short time names are added to the query, whose original fields are
      // handed on too.
      return findBookingOptions(world, agency, {
        ...query,
        ...places,
        service,
        pickupTs,
        dropoffTs,
      })
    },
  }),

  answer('GET /journeyOptions', {
    query: {
      ...partyQuery,
      ts: number.pipe(z.int()),
      arriveBy: flag,
      startLatitude: latitude,
      startLongitude: longitude,
      endLatitude: latitude,
      endLongitude: longitude,
    },
    reply(asked): { data: JourneyOption[] } {
      const { world, agency, query } = asked
      checkParty(asked, query)
      // The time and arriveBy reach the planner unchanged within the query; only the coordinates
      // are regrouped, longitude first.
      return {
        data: planJourneys(world, agency, {
          ...query,
          from: [query.startLongitude, query.startLatitude],
          to: [query.endLongitude, query.endLatitude],
        }),
      }
    },
  }),
]
