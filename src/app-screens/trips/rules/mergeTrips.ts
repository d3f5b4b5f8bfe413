import type { MultimodalJourneySummary } from '@quillon/api-client/records/journey'
import type { Request } from '@quillon/api-client/records/request'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import { isForgotten } from '@/app-screens/booked-trips/rules/activeRequest'
import {
  getTripWindows,
  isTripRequest,
  type ListedTrip,
} from '@/app-screens/booked-trips/rules/tripTimes'

const getSortTs = (trip: ListedTrip) =>
  isTripRequest(trip) ? trip.requestedPickupTs : getTripWindows(trip).pickupWindow.ts

/** One list of all trips by their time; of two at the same time the journey comes first. */
export function mergeTrips(
  journeys: readonly MultimodalJourneySummary[],
  requests: readonly Request[],
  direction: OrderDirection,
): ListedTrip[] {
  const sign = direction === OrderDirection.Ascending ? 1 : -1
  return [...journeys, ...requests].sort((a, b) => sign * (getSortTs(a) - getSortTs(b)))
}

/** Who looks for the next trip isn't kept by rides of last week that their drivers have never ended. */
export function putForgottenLast(trips: readonly ListedTrip[], nowTs: number): ListedTrip[] {
  const isLeft = (trip: ListedTrip) => isTripRequest(trip) && isForgotten(trip, nowTs)
  return [...trips.filter((trip) => !isLeft(trip)), ...trips.filter(isLeft)]
}
