import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import type { JourneyLeg } from '@quillon/api-client/records/journeyLeg'
import type { Request } from '@quillon/api-client/records/request'
import { buildPoint } from '@quillon/geometry/geoJson'
import { Time } from '@quillon/time/Time'

import { fromJourneyOption } from '@/app-screens/booked-trips/rules/journeyTimeline'
import { fromRequest } from '@/app-screens/booked-trips/rules/rideTimeline'
import type { PartiallyStoredService } from '@/app-screens/plan-trip/rules/bookableServices'
import type { OptionLeg } from '@/app-screens/plan-trip/rules/TripOptionRecord'

const minutes = (count: number) => Time.getNowTs() + count * 60
const range = (from: number, until = from) => ({
  minTs: minutes(from),
  ts: minutes((from + until) / 2),
  maxTs: minutes(until),
})
const picture =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="teal" d="M0 0h9v9H0z"/></svg>'
const photoUrl = `data:image/svg+xml,${encodeURIComponent(picture)}`

/** What the services of these rides tell riders. */
export const services = new Map(
  [
    { id: 'plain', fareVisibleToRiders: true },
    {
      id: 'windows',
      description: 'Shared rides in the whole town, on weekdays from 6 AM to 10 PM',
      fareVisibleToRiders: true,
      showPickupDropoffWindows: true,
      showDriverProfileToRiders: true,
    },
  ].map(({ id, ...service }) => [id, service as PartiallyStoredService]),
)

const ride = {
  id: 'ride',
  estimateId: 'estimate',
  riderId: '',
  status: 'accepted',
  statusChanges: [{ status: 'cancelled', ts: 1 }],
  serviceId: 'plain',
  serviceBrand: { name: 'Ferrow Flex', photoUrl },
  riders: [
    { type: 'adult', count: 2 },
    { type: 'child', count: 1 },
  ],
  accessibilityFeatures: [{ type: 'wheelchair', count: 1 }],
  requestedPickupAddress: '506 Junction Avenue, Ferrow, QC',
  requestedPickupLocation: buildPoint(0, 0),
  requestedPickupTs: minutes(10),
  requestedDropoffAddress: '612 Linden Street, Ferrow, QC',
  requestedDropoffLocation: buildPoint(0, 0.1),
  estimatedPickupTime: range(10),
  estimatedDropoffTime: range(24),
  pickupWalkingDuration: 0,
  dropoffWalkingDuration: 0,
  fare: { cost: 350, discount: 0, total: 350, currency: 'cad' },
  vehicleId: 'vehicle',
} as unknown as Request

const rideWith = (fields: Partial<Request>) => fromRequest({ ...ride, ...fields })

const bus = {
  mode: 'bus',
  routeShortName: '7',
  routeColor: 'FFD400',
  headsign: 'Riverton Community Health Centre',
  startTs: minutes(12),
  endTs: minutes(26),
  steps: ['Market Hall', 'Old Mill', 'Station'].map((name) => ({
    name,
    gtfsId: name,
    location: buildPoint(0, 0),
  })),
  pickupAddress: '1 Market Square, Ferrow, QC',
  dropoffAddress: '9 Station Road, Ferrow, QC',
  nextDepartures: [{ ts: minutes(12) }],
} as JourneyLeg

export const vehicle = { color: 'Blue', make: 'Ford', model: 'Transit', licensePlate: 'FLX 042' }

/** Trips as riders meet them. */
export const trips = {
  'A walk, a ride, a walk': rideWith({
    pickupWalkingDuration: 300,
    dropoffWalkingDuration: 120,
    pickupNotes: 'I wait at the side entrance',
    scheduledPickupStopDescription: 'Opposite the bakery',
  }),
  'Booked for later, with windows': rideWith({
    serviceId: 'windows',
    requestedPickupTs: minutes(200),
    estimatedPickupTime: range(180, 210),
    estimatedDropoffTime: range(200, 240),
  }),
  'Soon, with windows and a driver': rideWith({
    serviceId: 'windows',
    requestedPickupTs: minutes(20),
    estimatedPickupTime: range(10, 20),
    estimatedDropoffTime: range(30, 45),
    driver: { firstName: 'Noor', lastName: 'Vale' } as Request['driver'],
  }),
  'Carried out by another firm': rideWith({ externalUrl: 'https://rides.example/1' }),
  Cancelled: rideWith({ status: 'cancelled' }),
  'Two buses, one of them late': fromJourneyOption({
    id: 'journey',
    createdAt: 1,
    updatedAt: 1,
    requestedStartAddress: '506 Junction Avenue, Ferrow, QC',
    requestedStartLocationName: 'Home',
    requestedEndAddress: '612 Linden Street, Ferrow, QC',
    initialScheduledStartTs: minutes(8),
    initialScheduledEndTs: minutes(50),
    legs: [
      { mode: 'walk', duration: 240 },
      { ...bus, tripGtfsId: 'late' },
      { ...bus, mode: 'tram', routeColor: '#0B5FFF', startTs: minutes(90), endTs: minutes(100) },
    ],
  } as MultimodalJourney),
}

export const fares = [
  { cost: 350, discount: 0 },
  { cost: 500, discount: 150 },
  { cost: 500, discount: 500 },
]

const line = { duration: 600, pickupType: 'SCHEDULED', dropoffType: 'SCHEDULED' } as const

export const offeredLegs: OptionLeg[] = [
  { ...line, mode: 'walk', duration: 240 },
  { ...line, mode: 'bus', routeShortName: '7', routeColor: 'FFD400' },
  { ...line, mode: 'tram', routeLongName: 'Airport Line', dropoffType: 'CALL_AGENCY' },
  {
    ...line,
    mode: 'onDemand',
    estimate: { serviceBrand: ride.serviceBrand, serviceName: 'Ferrow Flex' } as EstimateOutput,
  },
]
