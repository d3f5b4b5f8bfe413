import { useMutation } from '@tanstack/react-query'

import type { RequestCancellation } from '@quillon/api-client/client/requests'

import { doOnce } from '@/app-core/clients/doOnce'
import { Logger } from '@/app-core/logging/Logger'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { cancelRide } from '@/app-screens/plan-trip/stores/cancelRide'
import { JourneyStore } from '@/app-screens/plan-trip/stores/JourneyStore'
import { refreshAfterRideChange } from '@/app-screens/plan-trip/stores/refreshAfterRideChange'

type Reason = Pick<RequestCancellation, 'reason'> & { notes: string }
type Callbacks = { onSuccess?: () => unknown; onError?: (error: Error) => void }

/** Cancels a booked trip, once. */
export function useCancelTripMutation(
  type: TripType,
  id: string,
  { onSuccess, onError }: Callbacks = {},
) {
  return useMutation({
    mutationFn: (reason: Reason): Promise<unknown> =>
      type === TripType.Request
        ? cancelRide(id, { cancelledBy: 'rider', ...reason })
        : cancelWholeJourney(id, reason),
    onSuccess,
    onError(error) {
      Logger.error('Error while cancelling trip', { error, extra: { type, id } })
      onError?.(error)
    },
  })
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
    onEffect() {
      if (JourneyStore.activeJourney?.id === id) JourneyStore.setActiveJourney(undefined)
      void refreshAfterRideChange()
    },
  })
