import type { Request } from '@quillon/api-client/records/request'
import type { UserStub } from '@quillon/api-client/records/user'
import type { RequestStatus } from '@quillon/domain-logic/request'

import { hasEnded, type Ride } from './Ride'
import type { Agency } from '../core/World'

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

type Step = { ts: number; status?: RequestStatus; fields?: Partial<Request> }

/** A vehicle that is this close counts as arriving. */
const closeSeconds = 60

/** All that happens to a booked ride unless somebody cancels it. */
function courseOf(agency: Agency, request: Request, ride: Ride): Step[] {
  const { outcome, ts } = ride.search!
  if (outcome !== 'found') {
    return [
      { ts, fields: outcome === 'unscheduled' ? { dispatchStatus: 'unscheduled' } : {} },
      {
        ts: request.matchCutoffTs,
        status: 'noDriversAvailable',
        fields: { dispatchStatus: undefined },
      },
    ]
  }
  const { pickupTs, boardedTs, dropoffTs } = ride
  return [
    { ts, status: 'accepted', fields: matchedFields(agency, ride) },
    { ts: pickupTs - closeSeconds, status: 'arriving' },
    { ts: pickupTs, fields: { pickupArrivedTs: pickupTs } },
    {
      ts: boardedTs,
      status: 'inProgress',
      fields: { pickupEta: null, pickupCompletedTs: boardedTs },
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
}

/** What is known of a ride as soon as it has a vehicle. */
function matchedFields(agency: Agency, ride: Ride): Partial<Request> {
  const { estimate, pickupTs, dropoffTs, vehicle } = ride
  const fleet = agency.services.get(estimate.serviceId).linkedFleets[0] ?? null
  const early = estimate.estimatedPickupTime.ts - estimate.estimatedPickupTime.minTs
  const range = (ts: number) => ({
    minTs: ts - early,
    ts,
    maxTs: ts + estimate.requestedFlexibility,
  })
  const window = (ts: number) => {
    const { minTs: min, maxTs: max } = range(ts)
    return { min, desired: ts, max }
  }
  return {
    dispatchStatus: undefined,
    scheduledPickupAddress: estimate.scheduledPickupAddress,
    scheduledPickupLocation: estimate.scheduledPickupLocation,
    initialScheduledPickupTs: pickupTs,
    scheduledPickupTs: pickupTs,
    scheduledDropoffAddress: estimate.scheduledDropoffAddress,
    scheduledDropoffLocation: estimate.scheduledDropoffLocation,
    initialScheduledDropoffTs: dropoffTs,
    scheduledDropoffTs: dropoffTs,
    estimatedPickupTime: range(pickupTs),
    estimatedDropoffTime: range(dropoffTs),
    matchedPickupWindow: window(pickupTs),
    matchedDropoffWindow: window(dropoffTs),
    driverId: driver.id,
    driver,
    vehicleId: vehicle.id,
    pickupEta: pickupTs,
    dropoffEta: dropoffTs,
    dropoffEtaLatest: dropoffTs + estimate.requestedFlexibility,
    fleet,
    isExternallyDispatched: fleet?.type === 'external',
  }
}

/** Brings a booked ride to where it has come by now. */
export function advanceRide(agency: Agency, request: Request, nowTs: number) {
  const ride = agency.rides.find(request.estimateId)
  if (!ride?.search) return
  const course = courseOf(agency, request, ride)
  for (let step; (step = course[ride.stepsDone!]) && step.ts <= nowTs; ride.stepsDone!++) {
    if (hasEnded(request.status)) return
    const { ts, status, fields } = step
    Object.assign(request, fields, { updatedAt: ts })
    if (status) {
      Object.assign(request, {
        status,
        statusChanges: [...request.statusChanges, { status, ts }],
      })
    }
  }
}
