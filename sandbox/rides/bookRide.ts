import type { Request } from '@quillon/api-client/records/request'
import type { UserStub } from '@quillon/api-client/records/user'
import type { RequestStatus } from '@quillon/domain-logic/request'

import type { Ride } from './Ride'
import type { Agency, World } from '../core/World'

const driver: UserStub = {
  id: 'd1f0c7a2-5b1e-4c58-9a43-0e6f2b7c9d31',
  firstName: 'Noor',
  lastName: 'Vale',
  photoUrl: null,
  phoneNumber: '+15145550144',
  rating: 0.96,
  numRatings: 412,
  email: null,
}

/** What a rider adds to an offer when booking it. */
type Booking = Pick<Request, 'paymentMethodId'> & { riderId: string; creatorId: string } & Partial<
    Pick<
      Request,
      | 'originalRequestedTs'
      | 'paymentMethodTypeId'
      | 'notes'
      | 'pickupNotes'
      | 'dropoffNotes'
      | 'metadata'
    >
  >

/** Makes an offer a booked ride, which a vehicle has accepted. */
export function bookRide(world: World, agency: Agency, ride: Ride, booking: Booking): Request {
  const { id: estimateId, serviceName, serviceDescription, ...trip } = ride.estimate
  const { pickupTs, dropoffTs } = ride
  // A world may begin with rides that are long over.
  const bookedTs = Math.min(world.clock.now(), ride.pickupTs - ride.toPickup.duration)
  const stamp = { ...world.stamp(), createdAt: bookedTs, updatedAt: bookedTs }
  const { riderId, creatorId, paymentMethodId, metadata = {} } = booking
  return agency.requests.add({
    ...stamp,
    ...trip,
    status: 'accepted',
    statusChanges: [
      { status: 'processing', ts: bookedTs },
      { status: 'accepted', ts: bookedTs },
    ],
    initialScheduledPickupTs: pickupTs,
    scheduledPickupTs: pickupTs,
    initialScheduledDropoffTs: dropoffTs,
    scheduledDropoffTs: dropoffTs,
    driverId: driver.id,
    driver,
    vehicleId: ride.vehicle.id,
    pickupEta: pickupTs,
    dropoffEta: dropoffTs,
    dropoffEtaLatest: trip.estimatedDropoffTime.maxTs,
    matchCutoffTs: pickupTs,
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
    prepaid: paymentMethodId !== null,
    access: 'serviceProvider',
    creatorId,
    representativeId: creatorId === riderId ? null : creatorId,
    recurrenceId: null,
    recurrenceInstanceDirection: null,
    pickupCompletedTs: null,
    dropoffCompletedTs: null,
    externalUrl: null,
    showPickupDropoffWindows: false,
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
    scheduledPickupStopDescription: null,
    scheduledDropoffStopDescription: null,
    misbookings: [],
    riderId,
    originalRequestedTs: booking.originalRequestedTs ?? null,
    paymentMethodId,
    paymentMethodTypeId: booking.paymentMethodTypeId ?? null,
    notes: booking.notes ?? null,
    pickupNotes: booking.pickupNotes ?? null,
    dropoffNotes: booking.dropoffNotes ?? null,
    metadata,
  })
}

/** A vehicle that is this close counts as arriving. */
const closeSeconds = 60
const courseOfRide: RequestStatus[] = ['accepted', 'arriving', 'inProgress', 'completed']

/** Brings a booked ride to where its vehicle has come by now. */
export function advanceRide(request: Request, ride: Ride, nowTs: number) {
  const { pickupTs, boardedTs, dropoffTs } = ride
  const changes: { ts: number; status: RequestStatus; fields: Partial<Request> }[] = [
    { ts: pickupTs - closeSeconds, status: 'arriving', fields: {} },
    {
      ts: boardedTs,
      status: 'inProgress',
      fields: { pickupEta: null, pickupArrivedTs: pickupTs, pickupCompletedTs: boardedTs },
    },
    {
      ts: dropoffTs,
      status: 'completed',
      fields: {
        dropoffEta: null,
        dropoffEtaLatest: null,
        dropoffArrivedTs: dropoffTs,
        dropoffCompletedTs: dropoffTs,
        shouldRiderReview: true,
      },
    },
  ]
  for (const { ts, status, fields } of changes) {
    const stage = courseOfRide.indexOf(request.status)
    if (ts <= nowTs && stage >= 0 && stage < courseOfRide.indexOf(status)) {
      const statusChanges = [...request.statusChanges, { status, ts }]
      Object.assign(request, { ...fields, status, statusChanges, updatedAt: ts })
    }
  }
}
