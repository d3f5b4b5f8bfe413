import type { Request } from '@quillon/api-client/records/request'

import { advanceRide } from './courseOfRide'
import { rulesOf } from './dispatchRules'
import { delayDrive, type Ride } from './Ride'
import type { Agency, World } from '../core/World'

/** What a ride's record says while no vehicle serves it. */
export const withoutVehicle = {
  scheduledPickupAddress: null,
  scheduledPickupLocation: null,
  scheduledPickupTs: null,
  scheduledDropoffAddress: null,
  scheduledDropoffLocation: null,
  scheduledDropoffTs: null,
  driverId: null,
  driver: null,
  vehicleId: null,
  pickupEta: null,
  dropoffEta: null,
  dropoffEtaLatest: null,
}

/** What a rider adds to an offer when booking it. */
type Booking = Pick<Request, 'paymentMethodId'> & {
  riderId: string
  creatorId: string
} & Partial<
    Pick<
      Request,
      | 'id'
      | 'originalRequestedTs'
      | 'paymentMethodTypeId'
      | 'notes'
      | 'pickupNotes'
      | 'dropoffNotes'
      | 'metadata'
    >
  >

/** Makes an offer a booked ride, and begins the search for its vehicle. */
export function bookRide(world: World, agency: Agency, offer: Ride, booking: Booking): Request {
  const { id: estimateId, serviceName, serviceDescription, ...trip } = offer.estimate
  const { scheduledPickupRadius, scheduledDropoffRadius, ...fields } = trip
  const { match, matchSeconds } = rulesOf(agency, trip.serviceId)
  const setOff = offer.pickupTs - offer.toPickup.duration
  // A world may begin with rides that are long over.
  const bookedTs = Math.min(world.clock.now(), setOff)
  const matchedTs = bookedTs + matchSeconds
  const search = { outcome: offer.isTaken ? 'never' : match, ts: matchedTs }
  agency.rides.add({
    ...delayDrive(offer, Math.max(0, matchedTs - setOff)),
    search,
    stepsDone: 0,
  })

  const { riderId, creatorId, paymentMethodId } = booking
  const service = agency.services.get(trip.serviceId)
  const request = agency.requests.add({
    ...world.stamp(),
    createdAt: bookedTs,
    updatedAt: bookedTs,
    ...fields,
    status: 'processing',
    dispatchStatus: 'awaitingDispatch',
    statusChanges: [{ status: 'processing', ts: bookedTs }],
    ...withoutVehicle,
    initialScheduledPickupTs: null,
    initialScheduledDropoffTs: null,
    matchCutoffTs: Math.max(trip.estimatedPickupTime.maxTs, matchedTs),
    createdInterface: 'riderInterface',
    cancellationDetails: null,
    anonymized: false,
    estimateId,
    estimate: { id: estimateId, createdAt: bookedTs, endpoint: 'nextAvailable' },
    reviewByRider: null,
    reviewByDriver: null,
    shouldRiderReview: false,
    shouldDriverReview: false,
    dutyId: null,
    prepaid: paymentMethodId !== null || trip.fare.total === 0,
    access: 'serviceProvider',
    creatorId,
    representativeId: creatorId === riderId ? null : creatorId,
    recurrenceId: null,
    recurrenceInstanceDirection: null,
    pickupCompletedTs: null,
    dropoffCompletedTs: null,
    externalUrl: null,
    showPickupDropoffWindows: service.showPickupDropoffWindows,
    fleet: null,
    lateness: {
      pickupLateness: 0,
      dropoffLateness: 0,
      relevantLateness: 0,
      prolongedDuration: 0,
    },
    pickupArrivedTs: null,
    dropoffArrivedTs: null,
    matchedPickupWindow: null,
    matchedDropoffWindow: null,
    completedPickupLocation: null,
    completedPickupAddress: null,
    completedDropoffLocation: null,
    completedDropoffAddress: null,
    isManuallyReconciled: false,
    scheduledPickupStopId: null,
    scheduledDropoffStopId: null,
    scheduledPickupStopDescription: trip.scheduledPickupStopDescription ?? null,
    scheduledDropoffStopDescription: trip.scheduledDropoffStopDescription ?? null,
    misbookings: [],
    riderId,
    originalRequestedTs: booking.originalRequestedTs ?? null,
    paymentMethodId,
    paymentMethodTypeId: booking.paymentMethodTypeId ?? null,
    notes: booking.notes ?? null,
    pickupNotes: booking.pickupNotes ?? null,
    dropoffNotes: booking.dropoffNotes ?? null,
    metadata: booking.metadata ?? {},
    ...(booking.id && { id: booking.id }),
  })
  advanceRide(agency, request, world.clock.now())
  return request
}
