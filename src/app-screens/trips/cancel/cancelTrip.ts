import type { RequestCancellation } from '@quillon/api-client/client/requests'

import { doOnce } from '@/app-core/clients/doOnce'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { cancelRide } from '@/app-screens/booked-trips/stores/cancelRide'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { refreshAfterRideChange } from '@/app-screens/booked-trips/stores/refreshAfterRideChange'

type Reason = Pick<RequestCancellation, 'reason'> & { notes: string }

/** Cancels a booked trip, once. */
export const cancelTrip = (type: TripType, id: string, reason: Reason): Promise<unknown> =>
  type === TripType.Request
    ? cancelRide(id, { cancelledBy: 'rider', ...reason })
    : cancelWholeJourney(id, reason)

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
