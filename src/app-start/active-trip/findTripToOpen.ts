import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import type { Request } from '@quillon/api-client/records/request'

import type { RouteParams } from '@/app-core/routing/navigation'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { NAVIGATE_TO_ACTIVE_REQUEST_SCREEN_WINDOW } from '@/app-screens/booked-trips/rules/requestStatus'

type ActiveTrips = {
  request?: Pick<Request, 'id' | 'scheduledPickupTs' | 'requestedPickupTs' | 'estimateId'>
  journey?: Pick<MultimodalJourney, 'id'> & {
    legs: Pick<MultimodalJourney['legs'][number], 'estimateId'>[]
  }
}

/** The trip that a rider most likely opens the app for: one under way or about to begin. */
export function findTripToOpen(
  { request, journey }: ActiveTrips,
  nowTs: number,
): RouteParams<'TripNavigator'> | undefined {
  if (!request) return journey && { type: TripType.Journey, id: journey.id }

  const pickupTs = request.scheduledPickupTs || request.requestedPickupTs
  if (pickupTs > nowTs + NAVIGATE_TO_ACTIVE_REQUEST_SCREEN_WINDOW) return undefined

  const isPartOf = ({ legs }: NonNullable<typeof journey>) =>
    legs.some(({ estimateId }) => estimateId === request.estimateId)
  return journey && isPartOf(journey)
    ? { type: TripType.Journey, id: journey.id }
    : { type: TripType.Request, id: request.id }
}
