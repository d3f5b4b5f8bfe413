import type { RequestCancellation } from '@quillon/api-client/client/requests'
import { RequestStatus } from '@quillon/domain-logic/request'

import { doOnce } from '@/app-core/clients/doOnce'
import { queryClient } from '@/app-core/queries/queryClient'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { cancelRide } from '@/app-screens/booked-trips/stores/cancelRide'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { refreshAfterRideChange } from '@/app-screens/booked-trips/stores/refreshAfterRideChange'

type Reason = Pick<RequestCancellation, 'reason'> & { notes: string }

/** Cancels a booked trip, once. Its page then says so, also if the trip can't be read again. */
export async function cancelTrip(type: TripType, id: string, reason: Reason): Promise<void> {
  const change =
    type === TripType.Request
      ? {
          status: RequestStatus.Cancelled,
          cancellationDetails: await cancelRide(id, { cancelledBy: 'rider', ...reason }),
        }
      : await cancelWholeJourney(id, reason)
  queryClient.setQueryData<object>(['trips', type, id], (trip) => trip && { ...trip, ...change })
}

const cancelWholeJourney = (id: string, { reason }: Reason) =>
  doOnce({
    name: `cancel journeys/${id}`,
    send: ({ journeyResource }) =>
      journeyResource.patch(id, { cancelledBy: 'rider', cancellationReason: reason }),
    async find({ journeyResource }) {
      const journey = await journeyResource.get(id)
      return journey.cancelledTs ? journey : undefined
    },
    async onEffect() {
      JourneyStore.forget(id)
      await refreshAfterRideChange()
    },
  })
