/*
 * Turns a trip into an offer that can be booked. Each end is matched with a zone of the service to
 * find where the vehicle halts, the drive is planned between the two halts, and the fare is worked
 * out from the rules and the rider's passes. The result is stored in the agency's rides under the
 * same id as its estimate, so every successful call changes the world.
 */
import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type {
  RequestAccessibilityFeature,
  RequestRiderType,
} from '@quillon/api-client/records/party'
import type { Service } from '@quillon/api-client/records/service'
import type { Stop } from '@quillon/api-client/records/stop'
import type { RequestIntentType } from '@quillon/domain-logic/request'
import { RiderSemantics } from '@quillon/domain-logic/rider'
import { inside } from '@quillon/geometry/containment'
import { buildLineString, buildPoint, type Point, type Position } from '@quillon/geometry/geoJson'

import { rulesOf } from './dispatchRules'
import { fareFor } from './fares'
import { findPassDiscounts } from './passes'
import { planDrive, type Ride } from './Ride'
import type { Agency, World } from '../core/World'
import { addressAt, findWalk, textOf, toMetres, type Route } from '../town'
import { distance } from '../town/plane'

export type Place = { position: Position; address?: string }

/**
 * Both may be left out: estimateRide then takes the default riders and no features.
 */
export type Party = {
  riders?: RequestRiderType[]
  accessibilityFeatures?: RequestAccessibilityFeature[]
}

type Trip = Party & {
  riderId: string
  service: Service
  from: Place
  to: Place
  /** Exactly then. */
  pickupTs?: number
  /** As soon as possible from then on, when neither of the others is given. */
  fromTs?: number
  arriveByTs?: number
}

/** How much later than told a vehicle may come. */
const leeway = 300
const minute = 60

/** Riders board at once, but let an outside fleet's driver wait until the time for that is over. */
const boardingSecondsOf = ({ linkedFleets: [fleet] }: Service) =>
  minute + (fleet?.type === 'external' ? fleet.driverWaitTimeThreshold : 0)

/**
 * An empty address counts as none. Far from any street the coordinates are given instead, reversed
 * because positions hold longitude first; toReversed copies, so the place keeps its order.
 */
export function addressOf({ position, address }: Place): string {
  if (address) return address
  const nearest = addressAt(toMetres(position))
  return nearest ? textOf(nearest) : position.toReversed().join(', ')
}

const pointAt = ({ position }: Place): Point => buildPoint(...position)

/**
 * The first zone of the service whose area holds the place; zones without an area are passed over.
 */
const zoneOf = (agency: Agency, service: Service, place: Place) =>
  agency.zones
    .where({ serviceId: service.id })
    .find(({ area }) => area && inside(pointAt(place), area))

/**
 * The two ends may lie in different zones. Hours and vehicles are not looked at here.
 */
export const isServed = (agency: Agency, service: Service, from: Place, to: Place) =>
  [from, to].every((place) => zoneOf(agency, service, place) !== undefined)

/**
 * When the vehicle comes to the place itself, walk and description are both null.
 */
type Halt = { place: Place; walk: Route | null; description: string | null }

/** Where the vehicle stops for a place: at the door, or at the next stop of a zone with stops. */
function findHalt(agency: Agency, service: Service, place: Place): Halt {
  const zone = zoneOf(agency, service, place)
  const away = ({ location }: Stop) =>
    distance(toMetres(location.coordinates), toMetres(place.position))
  // Gives false for door to door, and undefined when there is no zone or the zone has no stops;
  // the place itself is the halt in all these cases. Nearest is meant by the distance between the
  // points, not by the length of the walk.
  const stop =
    zone?.type !== 'doorToDoor' &&
    agency.stops.all
      .filter(({ zoneIds }) => zone && zoneIds.includes(zone.id))
      .toSorted((a, b) => away(a) - away(b))[0]
  if (!stop) return { place, walk: null, description: null }
  const position = stop.location.coordinates
  const walk = findWalk(place.position, position)
  return { place: { position }, walk, description: stop.name }
}

/** Works out what a service offers for a trip, and keeps the offer so that it can be booked. */
export function estimateRide(world: World, agency: Agency, trip: Trip): Ride | undefined {
  const { service, from, to, riderId, pickupTs, arriveByTs } = trip
  // The default riders are copied, so that the estimate does not share their array.
  const { riders = [...RiderSemantics.DEFAULT_RIDERS], accessibilityFeatures = [] } = trip
  const pickup = findHalt(agency, service, from)
  const dropoff = findHalt(agency, service, to)
  const fromTs = trip.fromTs ?? world.clock.now()
  // The walks at both ends narrow the time for the drive. To arrive by 36000 with a walk of 120
  // seconds after the dropoff, the vehicle is asked to be there by 36000 - 120 - 300 = 35580,
  // which leaves room for its delay.
  const drive = planDrive(world, agency, {
    from: pickup.place.position,
    to: dropoff.place.position,
    pickupTs,
    dropoffTs: arriveByTs && arriveByTs - (dropoff.walk?.duration ?? 0) - leeway,
    boardingSeconds: boardingSecondsOf(service),
    earliestTs: fromTs + (pickup.walk?.duration ?? 0),
  })
  if (!drive) return undefined

  // Nobody plans to keep a driver waiting.
  const dropoffTs = drive.pickupTs + minute + drive.toDropoff.duration
  const { fare, fareRedemptions } = fareFor(
    agency,
    service.id,
    riders,
    findPassDiscounts(agency, riderId),
  )
  const { vehicles, earlySeconds } = rulesOf(agency, service.id)
  // Only the early side follows the rules: with earlySeconds 60, a time of 1000 gives 940 to 1300.
  const range = (ts: number) => ({ minTs: ts - earlySeconds, ts, maxTs: ts + leeway })
  const intentType: RequestIntentType = arriveByTs ? 'arriveBy' : 'leaveAt'
  // Requested fields keep the places the rider named, scheduled ones the halts. Likewise
  // estimatedDropoffTime is when the vehicle reaches its halt, before the walk from there.
  const estimate: EstimateOutput = {
    id: world.draws.uuid(),
    riderId,
    serviceId: service.id,
    serviceType: service.type,
    serviceName: service.name,
    serviceDescription: service.description,
    serviceBrand: {
      photoUrl: agency.organization.logoUrl ?? '',
      name: service.name,
      externalName: service.externalName,
    },
    numRiders: RiderSemantics.getNumRiders(riders),
    requestedPickupTs: pickupTs ?? (arriveByTs ? drive.pickupTs : fromTs),
    requestedPickupAddress: addressOf(from),
    requestedPickupLocation: pointAt(from),
    requestedDropoffTs: arriveByTs ?? dropoffTs,
    requestedDropoffAddress: addressOf(to),
    requestedDropoffLocation: pointAt(to),
    scheduledPickupTs: drive.pickupTs,
    scheduledPickupAddress: addressOf(pickup.place),
    scheduledPickupLocation: pointAt(pickup.place),
    scheduledPickupStopDescription: pickup.description,
    scheduledDropoffAddress: addressOf(dropoff.place),
    scheduledDropoffLocation: pointAt(dropoff.place),
    scheduledDropoffStopDescription: dropoff.description,
    requestedFlexibility: leeway,
    travelDuration: drive.toDropoff.duration,
    travelDurationFlexibility: leeway,
    travelDistance: drive.toDropoff.distance,
    pickupWalkingDuration: pickup.walk?.duration ?? 0,
    pickupWalkingPolyline: pickup.walk && buildLineString(pickup.walk.line),
    dropoffWalkingDuration: dropoff.walk?.duration ?? 0,
    dropoffWalkingPolyline: dropoff.walk && buildLineString(dropoff.walk.line),
    priceAmount: fare.total,
    priceTax: 0,
    priceCurrency: fare.currency,
    fare,
    fareRedemptions,
    riders,
    accessibilityFeatures,
    intentType,
    estimatedPickupTime: range(drive.pickupTs),
    estimatedDropoffTime: range(dropoffTs),
    lockedToDutyId: null,
  }
  const isTaken = drive.isTaken || vehicles === 'taken'
  // A taken ride is stored and returned too, so callers have to look at isTaken. It must follow
  // the spread, or the plan's own value would win over the rules.
  return agency.rides.add({ ...drive, isTaken, id: estimate.id, estimate })
}
