import { MINUTE } from '@quillon/time/units'

import { doOnce } from '@/app-core/clients/doOnce'
import { OutcomeUnknownError } from '@/app-core/errors/actionErrors'
import { fingerprint } from '@/app-core/persistence/fingerprint'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import type { TripType } from '@/app-core/routing/tripVocabulary'
import { timeToString } from '@/app-core/time/dayAndTime'
import { getTripAddress, truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import {
  getTripTime,
  isTripRequest,
  type BookedTrip,
} from '@/app-screens/booked-trips/rules/tripTimes'
import {
  findBookedJourney,
  findBookedRide,
  type JourneyTrace,
} from '@/app-screens/booked-trips/stores/findBookedTrip'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { refreshAfterRideChange } from '@/app-screens/booked-trips/stores/refreshAfterRideChange'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { PaymentFlowHelper } from '@/app-screens/payments/stores/PaymentFlowHelper'

/**
 * What the rider wants to travel: offers of the same trip get new ids all the time. The device keeps it while
 * the booking is in doubt, and so it names neither places nor anyone's needs.
 */
type Wish = { trip: number; startTs: number }

/** An offer for now moves on by itself. */
const sameStartSeconds = 5 * MINUTE

export const buildWish = (
  type: TripType,
  { riderId, pickupLat, pickupLng, dropoffLat, dropoffLng, ...params }: PlanTripParams,
  startTs: number,
): Wish => {
  const ends = [pickupLat, pickupLng, dropoffLat, dropoffLng]
  const party = [riderId, params.riders, params.accessibilityFeatures]
  return { trip: fingerprint([type, ends, party]), startTs }
}

const isSame = (one: Wish, other: Wish) =>
  Math.abs(one.startTs - other.startTs) < sameStartSeconds && one.trip === other.trip

type Trace = { rideOf: string } | { journey: JourneyTrace }

/** The ids of trips that riders know of: none of them comes of a later booking, even of the same offer. */
const known = new Set<string>()

type Booking<Trip, Payment> = {
  wish: Wish
  trace: Trace
  pay?: (buy: (payment: Payment) => Promise<Trip>) => Promise<Trip>
  send: (payment: Payment) => Promise<Trip>
}

/**
 * Books a ride or a journey, once. They take turns, so that one without a clear answer is found before the
 * next one is paid for.
 */
export async function bookOnce<Trip extends BookedTrip, Payment = undefined>(
  booking: Booking<Trip, Payment>,
): Promise<Trip> {
  try {
    return await book(booking)
  } catch (error) {
    // The trip may be there, and its vehicle on the way.
    if (error instanceof OutcomeUnknownError) void refreshAfterRideChange()
    throw error
  }
}

const book = <Trip extends BookedTrip, Payment>({
  wish,
  trace,
  pay,
  send,
}: Booking<Trip, Payment>) =>
  doOnce<Trip, Trace, Payment>({
    name: 'book a trip',
    wish,
    isSameWish: (earlier: Wish) => isSame(earlier, wish),
    counts: 'each time',
    takesMoney: true,
    prepare: async () => trace,
    pay,
    onSpent: PaymentFlowHelper.forgetSpent,
    send: (_act, payment) => send(payment),
    async find(read, earlier) {
      const trip =
        'rideOf' in earlier
          ? await findBookedRide(read, earlier.rideOf)
          : await findBookedJourney(read, earlier.journey)
      if (!trip || known.has(trip.id)) return undefined
      // The store has read the journeys again only if it got an answer to the booking.
      if (!isTripRequest(trip)) JourneyStore.follow(trip)
      // Only a trip of the wanted type is handed on as the result.
      return trip as Trip
    },
    describe: (trip) =>
      [
        truncateAddress(getTripAddress(trip).dropoffAddress),
        timeToString(getTripTime(trip).ts),
      ].join('\n'),
    async onEffect(trip) {
      known.add(trip.id)
      const isRide = isTripRequest(trip)
      void refreshAfterRideChange({ isInStore: isRide })
      if (isRide) await RequestStore.keepRequest(trip)
    },
  })
