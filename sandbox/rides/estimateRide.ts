import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type {
  RequestAccessibilityFeature,
  RequestRiderType,
} from '@quillon/api-client/records/party'
import type { Service } from '@quillon/api-client/records/service'
import type { Point, Position } from '@quillon/geometry/geoJson'

import { planDrive, type Ride } from './Ride'
import type { Agency, World } from '../core/World'
import { addressAt, textOf, toMetres } from '../town'

type Trip = {
  riderId: string
  service: Service
  from: Position
  to: Position
  /** As soon as possible, when absent. */
  pickupTs?: number
  riders?: RequestRiderType[]
  accessibilityFeatures?: RequestAccessibilityFeature[]
}

const fareOfFirst = 350
const fareOfOthers = 200
/** How much later than told a vehicle may come. */
const leeway = 300

export const countRiders = (riders: RequestRiderType[]) =>
  riders.reduce((sum, { count }) => sum + count, 0)

export function fareFor({ organization }: Agency, riders: RequestRiderType[]) {
  const cost = fareOfFirst + fareOfOthers * (countRiders(riders) - 1)
  return { cost, discount: 0, total: cost, currency: organization.currency }
}

const brandOf = ({ organization }: Agency, { name }: Service) => ({
  photoUrl: organization.logoUrl ?? '',
  name,
})

const pointAt = (coordinates: Position): Point => ({ type: 'Point', coordinates })

function addressOf(position: Position): string {
  const address = addressAt(toMetres(position))
  return address ? textOf(address) : position.toReversed().join(', ')
}

const rangeFrom = (ts: number) => ({ minTs: ts, ts, maxTs: ts + leeway })

/** Works out what a service offers for a trip, and keeps the offer so that it can be booked. */
export function estimateRide(world: World, agency: Agency, trip: Trip): Ride | undefined {
  const drive = planDrive(world, agency, trip)
  if (!drive) return undefined

  const { service, from, to, riderId, pickupTs } = trip
  const { riders = [{ type: 'adult', count: 1 }], accessibilityFeatures = [] } = trip
  const fare = fareFor(agency, riders)
  const pickup = { address: addressOf(from), location: pointAt(from) }
  const dropoff = { address: addressOf(to), location: pointAt(to) }
  const estimate: EstimateOutput = {
    id: world.draws.uuid(),
    riderId,
    serviceId: service.id,
    serviceType: service.type,
    serviceName: service.name,
    serviceDescription: service.description,
    serviceBrand: brandOf(agency, service),
    numRiders: countRiders(riders),
    requestedPickupTs: pickupTs ?? world.clock.now(),
    requestedPickupAddress: pickup.address,
    requestedPickupLocation: pickup.location,
    requestedDropoffTs: drive.dropoffTs,
    requestedDropoffAddress: dropoff.address,
    requestedDropoffLocation: dropoff.location,
    scheduledPickupTs: drive.pickupTs,
    scheduledPickupAddress: pickup.address,
    scheduledPickupLocation: pickup.location,
    scheduledDropoffAddress: dropoff.address,
    scheduledDropoffLocation: dropoff.location,
    requestedFlexibility: leeway,
    travelDuration: drive.toDropoff.duration,
    travelDurationFlexibility: leeway,
    travelDistance: drive.toDropoff.distance,
    pickupWalkingDuration: 0,
    pickupWalkingPolyline: null,
    dropoffWalkingDuration: 0,
    dropoffWalkingPolyline: null,
    priceAmount: fare.total,
    priceTax: 0,
    priceCurrency: fare.currency,
    fare,
    fareRedemptions: [],
    riders,
    accessibilityFeatures,
    intentType: 'leaveAt',
    estimatedPickupTime: rangeFrom(drive.pickupTs),
    estimatedDropoffTime: rangeFrom(drive.dropoffTs),
    lockedToDutyId: null,
  }
  return agency.rides.add({ ...drive, id: estimate.id, estimate })
}
