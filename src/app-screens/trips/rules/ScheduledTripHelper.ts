import { HOUR } from '@quillon/time/units'

import { getTripAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { isTripRequest, type ListedTrip } from '@/app-screens/booked-trips/rules/tripTimes'

const maximumApart = 12 * HOUR

const getRequestedTs = (trip: ListedTrip) =>
  isTripRequest(trip) ? trip.requestedPickupTs : trip.requestedTs

/** Finds the trip that leads back from another one, so that nobody cancels only half of an outing. */
export const ScheduledTripHelper = {
  getPossiblyRelatedTrip(trip: ListedTrip, trips: readonly ListedTrip[]): ListedTrip | undefined {
    const { pickupAddress, dropoffAddress } = getTripAddress(trip)
    return trips.find((other) => {
      const address = getTripAddress(other)
      return (
        Math.abs(getRequestedTs(other) - getRequestedTs(trip)) < maximumApart &&
        address.dropoffAddress === pickupAddress &&
        address.pickupAddress === dropoffAddress
      )
    })
  },

  hasRelatedTrip: (trip: ListedTrip, trips: readonly ListedTrip[]): boolean =>
    ScheduledTripHelper.getPossiblyRelatedTrip(trip, trips) !== undefined,
}
