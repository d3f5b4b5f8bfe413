import {
  allOf,
  bool,
  choice,
  closed,
  type Fields,
  int,
  list,
  nullable,
  num,
  oneOf,
  open,
  type Shape,
  str,
  uuid,
  without,
} from '../builders/schemas'
import { currency } from '../common/currency'
import { point } from '../common/geometry'
import { accessibilityFeature, riderType } from '../common/party'

/* The records in which the platform and an outside fleet speak of a ride, whatever the firm. */

export const Point = point
export const Currency = currency
export const Price = closed({ 'currency*': 'Currency', 'amount*': num() })

export const RequestIntentType = choice(['leaveAt', 'arriveBy'])

export const RequestRiderType = closed({
  'type*': riderType,
  'count*': num({ min: 1 }, 'how many riders of that type'),
})

export const AccessibilityFeatures = accessibilityFeature

export const CancelledBy = choice(['rider', 'driver', 'admin', 'engine'])
export const CancelledFault = choice(['driverFault', 'riderFault', 'noFault'])
export const CancelledReason = choice([
  'noShow',
  'lateDriver',
  'alternativeMethod',
  'scheduleChange',
  'riderBan',
  'other',
])
export const FarovansCancelledReason = choice([
  'riderNoShow',
  'driverNoShow',
  'rideReassigned',
  'riderCancelled',
  'driverCancelled',
  'rejected',
  'rejectedByProvider',
  'other',
])

export const FareLineItem = list(
  open({ description: str(), amountCents: num(), amountCurrency: 'Currency' }),
)

/** What the ride came to. Each firm has its own kinds of product. */
export const receiptFor = (product: Shape) =>
  closed({
    product,
    distanceMeters: num(),
    durationSeconds: num(),
    estimatedFareCents: num(),
    estimatedFareCurrency: 'Currency',
    finalFareCents: num(),
    finalFareCurrency: 'Currency',
    finalFareLineItems: 'FareLineItem',
    pooled: bool(),
  })

const stop = open({ address: str(), location: 'Point' }, { nullable, title: 'AddressLocationPair' })

const ride: Fields = {
  'status*': choice(
    [
      'processing',
      'noDriversAvailable',
      'serviceDisruption',
      'accepted',
      'arriving',
      'inProgress',
      'cancelled',
      'completed',
    ],
    { default: 'processing' },
  ),
  'scheduledPickupLocation*': stop,
  'scheduledDropoffLocation*': stop,
  'pickupEta*': num({ nullable }),
  'dropoffEta*': num({ nullable }),
  pickupScheduledTs: num({ nullable }),
  dropoffScheduledTs: num({ nullable }),
  'vehicle*': open(
    {
      color: str(),
      make: str(),
      model: str(),
      licensePlate: str(),
      photoUrl: str(),
      passengerSeats: int({ default: 4 }),
    },
    { nullable, title: 'FarovansVehicle' },
  ),
  'driver*': open(
    { firstName: str(), photoUrl: str({ nullable }), phoneNumber: str({ nullable }) },
    { nullable, title: 'FarovansDriver' },
  ),
  'vehicleLocation*': open(
    { location: 'Point', bearing: num({ nullable, min: -180, max: 180 }) },
    { nullable, title: 'FarovansVehicleLocation' },
  ),
  receipt: 'FarovanExternalReceipt',
}

/** A ride under the id that the outside firm gave it. */
export const rideByExternalId = open({ 'externalId*': str("the outside firm's id"), ...ride })

const byEitherId = (fields: Fields) =>
  allOf(oneOf(open({ 'requestId*': uuid() }), open({ 'externalId*': str() })), open(fields))

/** A ride under the platform's id or the outside firm's, never both. */
export const rideByEitherId = byEitherId(ride)
export const rideWithoutReceipt = byEitherId(without(ride, 'receipt'))
