import type { NewJourney } from '@quillon/api-client/client/journeys'
import type {
  MultimodalJourney,
  MultimodalJourneySummary,
} from '@quillon/api-client/records/journey'
import type { Request } from '@quillon/api-client/records/request'
import { RequestStatus } from '@quillon/domain-logic/request'
import { arePointsEqual } from '@quillon/geometry/equality'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import type { ApiClient } from '@/app-core/clients/ApiClientBuilder'

const newestFirst = { orderBy: 'createdAt', orderDirection: OrderDirection.Descending, limit: 10 }

/** The ride that was booked from an estimate, if there is one. One that is cancelled isn't booked. */
export async function findBookedRide(
  { requests }: ApiClient,
  estimateId: string,
): Promise<Request | undefined> {
  const { data } = await requests.list(newestFirst)
  return data.find(
    (request) => request.estimateId === estimateId && request.status !== RequestStatus.Cancelled,
  )
}

/** By what a booked journey is known: its first ride, or, without one, who goes where and when. */
export type JourneyTrace = Pick<
  NewJourney,
  'riderId' | 'initialScheduledStartTs' | 'initialScheduledEndTs' | 'requestedEndLocation'
> & { estimateId?: string }

export const getJourneyTrace = (body: NewJourney): JourneyTrace => ({
  estimateId: body.legs.find((leg) => leg.estimateId)?.estimateId,
  riderId: body.riderId,
  initialScheduledStartTs: body.initialScheduledStartTs,
  initialScheduledEndTs: body.initialScheduledEndTs,
  requestedEndLocation: body.requestedEndLocation,
})

/** The journey that came of a booking, the newest if several are just like it. */
export async function findBookedJourney(
  read: ApiClient,
  trace: JourneyTrace,
): Promise<MultimodalJourney | undefined> {
  const { estimateId, riderId } = trace
  const ride = estimateId ? await findBookedRide(read, estimateId) : undefined
  if (estimateId && !ride) return undefined

  const { data } = await read.journeyResource.list({
    ...newestFirst,
    ...(ride ? { requestId: ride.id } : { riderId }),
  })
  const found = data.find((journey) => !journey.cancelledTs && (ride || isLike(journey, trace)))
  return found && read.journeyResource.get(found.id)
}

const isLike = (journey: MultimodalJourneySummary, trace: JourneyTrace) =>
  journey.initialScheduledStartTs === trace.initialScheduledStartTs &&
  journey.initialScheduledEndTs === trace.initialScheduledEndTs &&
  arePointsEqual(journey.requestedEndLocation, trace.requestedEndLocation)
