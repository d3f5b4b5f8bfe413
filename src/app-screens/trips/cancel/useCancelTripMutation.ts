import { useMutation, useQueryClient } from '@tanstack/react-query'

import type { RequestCancellation } from '@quillon/api-client/client/requests'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { cancelJourney, getJourney } from '@/app-core/api/journeys'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'
import { Logger } from '@/app-core/logging/Logger'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { cancelRide } from '@/app-screens/plan-trip/stores/cancelRide'
import { JourneyStore } from '@/app-screens/plan-trip/stores/JourneyStore'

type Reason = Pick<RequestCancellation, 'reason'> & { notes: string }
type Callbacks = { onSuccess?: () => unknown; onError?: (error: Error) => void }

/** Cancels a booked trip, once. */
export function useCancelTripMutation(
  type: TripType,
  id: string,
  { onSuccess, onError }: Callbacks = {},
) {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: (reason: Reason) =>
      type === TripType.Request
        ? cancelRide(id, { cancelledBy: 'rider', ...reason })
        : cancelWholeJourney(id, reason),
    async onSuccess() {
      const resource = type === TripType.Request ? Resources.Requests : Resources.Journeys
      void queryClient.invalidateQueries({ queryKey: [resource] })
      void queryClient.invalidateQueries({ queryKey: ['trips', type, id] })
      await onSuccess?.()
    },
    onError(error) {
      Logger.error('Error while cancelling trip', { error, extra: { type, id } })
      onError?.(error)
    },
  })
}

async function cancelWholeJourney(id: string, { reason }: Reason) {
  await doOnce(`cancel journeys/${id}`, {
    send: () =>
      cancelJourney(
        id,
        { cancelledBy: 'rider', cancellationReason: reason },
        { timeoutSeconds: busySeconds },
      ),
    async look() {
      const journey = await getJourney(id)
      return journey.cancelledTs ? journey : undefined
    },
  })
  if (JourneyStore.activeJourney?.id === id) JourneyStore.setActiveJourney(undefined)
}
