import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { TripType } from '@/app-core/routing/tripVocabulary'

import { fromJourneyOption } from '../rules/journeyTimeline'
import { fromRequest } from '../rules/rideTimeline'
import type { TimelineJourney } from '../rules/TimelineJourney'
import { isTripRequest, type BookedTrip } from '../rules/tripTimes'
import { JourneyStore } from '../stores/JourneyStore'
import { RequestStore } from '../stores/RequestStore'

async function fetchTrip(type: TripType, id: string): Promise<BookedTrip> {
  const client = ApiClientBuilder.build()
  if (type !== TripType.Request) return client.journeyResource.get(id)
  try {
    const request = await client.requests.get(id)
    void RequestStore.adopt(request)
    return request
  } catch (error) {
    RequestStore.missed(id)
    throw error
  }
}

/** Outside of the fetch, so that an answer that says the same makes no new journey. */
export const toTimeline = (trip: BookedTrip) =>
  isTripRequest(trip) ? fromRequest(trip, true) : fromJourneyOption(trip)

/** What the rider has just booked is there, whether or not it can be read yet. */
function findHeld(type?: TripType | null, id?: string | null): BookedTrip | undefined {
  if (!id) return undefined
  if (type !== TripType.Request) return JourneyStore.find(id)
  const ride = RequestStore.requestMap.get(id)
  // A copy: the store writes later answers into its own.
  return ride && { ...ride }
}

type Options = Partial<UseQueryOptions<BookedTrip, Error, TimelineJourney>>

/** A booked trip. What changes it invalidates the key "trips". */
export const useGetTrip = (
  type: TripType | null | undefined,
  id: string | null | undefined,
  options?: Options,
) =>
  useQuery({
    queryKey: ['trips', type, id],
    async queryFn() {
      if (!type || !id) throw new Error('Trip type and ID are required')
      return fetchTrip(type, id)
    },
    initialData: () => findHeld(type, id),
    initialDataUpdatedAt: 0,
    select: toTimeline,
    enabled: Boolean(type && id),
    ...options,
  })

/** The platform knows no such trip, at least not yet. */
export const isNotFound = (error: unknown) =>
  ErrorHelper.isNetworkError(error) && error.response.status === 404

/** One that was booked a moment ago may not be found yet; one that was read before is gone. */
export const isGone = (trip: { error: unknown; dataUpdatedAt: number }) =>
  isNotFound(trip.error) && trip.dataUpdatedAt > 0
