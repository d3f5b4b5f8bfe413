import type { OnDemandLeg } from './TimelineJourney'

/** What only a booked ride has, in the form of one that nobody has booked yet. */
export const unknownUntilBooked = {
  matchCutoffTs: 0,
  isExternallyDispatched: false,
  metadata: {},
  driver: null,
  fleet: null,
  metrics: null,
  vehicleId: null,
  externalUrl: null,
  cancellationDetails: null,
  notes: null,
  matchedPickupWindow: null,
  matchedDropoffWindow: null,
  pickupEta: null,
  dropoffEta: null,
  pickupArrivedTs: null,
  dropoffArrivedTs: null,
  pickupCompletedTs: null,
  dropoffCompletedTs: null,
  scheduledPickupStopId: null,
  scheduledDropoffStopId: null,
} satisfies Partial<OnDemandLeg>
