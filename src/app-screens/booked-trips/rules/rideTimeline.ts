import type { EstimateOutput, EstimateService } from '@quillon/api-client/records/estimate'
import type { Request } from '@quillon/api-client/records/request'
import { LegMode } from '@quillon/api-client/vocabulary/journey'
import { RequestStatus } from '@quillon/domain-logic/request'
import { ArcBuilder } from '@quillon/geometry/ArcBuilder'
import type { LineString, Point } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'
import { Time } from '@quillon/time/Time'

import type { PartialPlanTripParams } from '@/app-core/routing/planTripParams'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { secondsToMinutes } from '@/app-core/time/durations'

import { getCancelledTs, getTimestamp } from './legTimes'
import { onDemandLegFields, type OnDemandLegField } from './onDemandLegFields'
import type { MixedId, TimelineJourney, TimelineLeg, WalkLeg } from './TimelineJourney'
import { truncateAddress } from './tripAddress'
import { unknownUntilBooked } from './unknownUntilBooked'

/* The timeline of one ride, booked or offered, with the walks to and from it. */

type Walks = Pick<
  Request,
  | 'pickupWalkingDuration'
  | 'pickupWalkingPolyline'
  | 'dropoffWalkingDuration'
  | 'dropoffWalkingPolyline'
>
type Ride = Pick<Request, OnDemandLegField> & Walks

export function fromRequest(request: Request, withPolylines = false): TimelineJourney {
  const id = { type: TripType.Request, id: request.id }
  return {
    ...getTripOf(request),
    id,
    createdAt: request.createdAt,
    updatedAt: request.updatedAt,
    requestedStartLocationNotes: request.pickupNotes,
    requestedEndLocationNotes: request.dropoffNotes,
    scheduledStartTs: getTimestamp('Pickup', request) - request.pickupWalkingDuration,
    scheduledEndTs: getTimestamp('Dropoff', request) + request.dropoffWalkingDuration,
    cancelledTs: getCancelledTs(request),
    legs: buildLegs(id, request, withPolylines),
  }
}

export function fromEstimate(
  estimate: EstimateOutput,
  params: PartialPlanTripParams,
  service: Pick<EstimateService, 'serviceId' | 'serviceShowPickupDropoffWindows'>,
): TimelineJourney {
  const id = { type: TripType.Estimate, id: estimate.id }
  const nowTs = Time.getNowTs()
  const ride: Ride = {
    ...unknownUntilBooked,
    ...estimate,
    estimateId: estimate.id,
    serviceId: service.serviceId,
    status: RequestStatus.Processing,
    scheduledPickupTs: estimate.estimatedPickupTime.ts,
    scheduledDropoffTs: estimate.estimatedDropoffTime.ts,
    scheduledPickupStopDescription: estimate.scheduledPickupStopDescription ?? null,
    scheduledDropoffStopDescription: estimate.scheduledDropoffStopDescription ?? null,
    pickupNotes: params.pickupNotes ?? null,
    dropoffNotes: params.dropoffNotes ?? null,
    showPickupDropoffWindows: service.serviceShowPickupDropoffWindows,
    riderId: estimate.riderId ?? null,
    paymentMethodId: null,
    paymentMethodTypeId: null,
  }
  return {
    ...getTripOf(estimate),
    id,
    createdAt: nowTs,
    updatedAt: nowTs,
    scheduledStartTs: estimate.estimatedPickupTime.ts - estimate.pickupWalkingDuration,
    scheduledEndTs: estimate.estimatedDropoffTime.ts + estimate.dropoffWalkingDuration,
    cancelledTs: null,
    legs: buildLegs(id, ride),
  }
}

/** What a ride and its offer say alike. The trip is longer than the ride by the walks. */
const getTripOf = (ride: Request | EstimateOutput) => ({
  riderId: ride.riderId || '',
  riders: ride.riders ?? [],
  accessibilityFeatures: ride.accessibilityFeatures,
  requestedStartAddress: ride.requestedPickupAddress,
  requestedStartLocation: ride.requestedPickupLocation,
  requestedStartLocationName: truncateAddress(ride.requestedPickupAddress),
  requestedEndAddress: ride.requestedDropoffAddress,
  requestedEndLocation: ride.requestedDropoffLocation,
  requestedEndLocationName: truncateAddress(ride.requestedDropoffAddress),
  scheduledPickupAddress: ride.scheduledPickupAddress,
  scheduledPickupLocation: ride.scheduledPickupLocation,
  scheduledDropoffAddress: ride.scheduledDropoffAddress,
  scheduledDropoffLocation: ride.scheduledDropoffLocation,
  scheduledMinStartTs: ride.estimatedPickupTime.minTs - ride.pickupWalkingDuration,
  scheduledMaxStartTs: ride.estimatedPickupTime.maxTs - ride.pickupWalkingDuration,
  scheduledMinEndTs: ride.estimatedDropoffTime.minTs + ride.dropoffWalkingDuration,
  scheduledMaxEndTs: ride.estimatedDropoffTime.maxTs + ride.dropoffWalkingDuration,
})

export function buildLegs(id: MixedId, ride: Ride, withPolylines = false): TimelineLeg[] {
  const updatedAt = Time.getNowTs()
  const buildWalk = (
    seconds: number,
    way: LineString | null,
    from: Point | null,
    to: Point | null,
  ): WalkLeg[] =>
    seconds
      ? [
          {
            id,
            mode: LegMode.Walk,
            duration: secondsToMinutes(seconds),
            polyline: withPolylines && way ? PolylineUtils.encodeLineString(way) : null,
            polylineDecoded: way ?? (from && to && ArcBuilder.buildArc(from, to)),
            tripGtfsId: null,
            updatedAt,
          },
        ]
      : []

  const fields = onDemandLegFields.filter((field) => field in ride)
  return [
    ...buildWalk(
      ride.pickupWalkingDuration,
      ride.pickupWalkingPolyline,
      ride.requestedPickupLocation,
      ride.scheduledPickupLocation,
    ),
    {
      ...(Object.fromEntries(fields.map((field) => [field, ride[field]])) as typeof ride),
      id,
      mode: LegMode.OnDemand,
      tripGtfsId: null,
      updatedAt,
    },
    ...buildWalk(
      ride.dropoffWalkingDuration,
      ride.dropoffWalkingPolyline,
      ride.scheduledDropoffLocation,
      ride.requestedDropoffLocation,
    ),
  ]
}
