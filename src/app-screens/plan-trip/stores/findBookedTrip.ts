import type { NewJourney } from '@quillon/api-client/client/journeys'
import type {
  MultimodalJourney,
  MultimodalJourneySummary,
} from '@quillon/api-client/records/journey'
import type { Request } from '@quillon/api-client/records/request'
import { RequestStatus } from '@quillon/domain-logic/request'
import { arePointsEqual } from '@quillon/geometry/equality'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { readSeconds } from '@/app-core/clients/timeouts'

const newestFirst = { orderBy: 'createdAt', orderDirection: OrderDirection.Descending, limit: 10 }

const buildReader = () => ApiClientBuilder.build({ timeoutSeconds: readSeconds })

/** The ride that was booked from an estimate, if there is one. One that is cancelled isn't booked. */
export async function findBookedRide(estimateId: string): Promise<Request | undefined> {
  const { data } = await buildReader().requests.list(newestFirst)
  return data.find(
    (request) => request.estimateId === estimateId && request.status !== RequestStatus.Cancelled,
  )
}

/** The journey that came of a booking: the one with its first ride, else the newest that is just like it. */
export async function findBookedJourney(body: NewJourney): Promise<MultimodalJourney | undefined> {
  const { journeyResource } = buildReader()
  const estimateId = body.legs.find((leg) => leg.estimateId)?.estimateId
  const ride = estimateId && (await findBookedRide(estimateId))
  if (estimateId && !ride) return undefined

  const { data } = await journeyResource.list({
    ...newestFirst,
    ...(ride ? { requestId: ride.id } : { riderId: body.riderId }),
  })
  const found = data.find((journey) => !journey.cancelledTs && (ride || isLike(journey, body)))
  return found && journeyResource.get(found.id)
}

const isLike = (journey: MultimodalJourneySummary, body: NewJourney) =>
  journey.initialScheduledStartTs === body.initialScheduledStartTs &&
  journey.initialScheduledEndTs === body.initialScheduledEndTs &&
  arePointsEqual(journey.requestedEndLocation, body.requestedEndLocation)
