import { useMutation, useQueryClient } from '@tanstack/react-query'

import type { RequestCancellation } from '@quillon/api-client/client/requests'
import { Resources } from '@quillon/api-client/vocabulary/resources'
import { RequestStatus } from '@quillon/domain-logic/request'

import { cancelJourney, getJourney } from '@/app-core/api/journeys'
import { cancelRequest, getRequest } from '@/app-core/api/requests'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'
import { Logger } from '@/app-core/logging/Logger'
import { TripType } from '@/app-core/routing/tripVocabulary'
import { JourneyStore } from '@/app-screens/plan-trip/stores/JourneyStore'
import { RequestStore } from '@/app-screens/plan-trip/stores/RequestStore'

type Reason = Pick<RequestCancellation, 'reason'> & { notes: string }
type Callbacks = { onSuccess?: () => unknown; onError?: (error: Error) => void }

const limit = { timeoutSeconds: busySeconds }

/** Cancels a booked trip, once. */
export function useCancelTripMutation(
  type: TripType,
  id: string,
  { onSuccess, onError }: Callbacks = {},
) {
  const queryClient = useQueryClient()
  return useMutation({
    networkMode: 'always',
    mutationFn: (reason: Reason) =>
      type === TripType.Request ? cancelRide(id, reason) : cancelWholeJourney(id, reason),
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

async function cancelRide(id: string, { reason, notes }: Reason) {
  const cancellationDetails = await doOnce(`cancel requests/${id}`, {
    send: () => cancelRequest(id, { cancelledBy: 'rider', reason, notes }, limit),
    async look() {
      const request = await getRequest(id)
      return request.status === RequestStatus.Cancelled ? request.cancellationDetails : undefined
    },
  })
  // The ride is cancelled, whether or not the app can note it now.
  RequestStore.updateRequestOptimistically(id, {
    status: RequestStatus.Cancelled,
    cancellationDetails,
  }).catch((error) => Logger.error('Failed to note a cancelled ride', { error }))
}

async function cancelWholeJourney(id: string, { reason }: Reason) {
  await doOnce(`cancel journeys/${id}`, {
    send: () => cancelJourney(id, { cancelledBy: 'rider', cancellationReason: reason }, limit),
    async look() {
      const journey = await getJourney(id)
      return journey.cancelledTs ? journey : undefined
    },
  })
  if (JourneyStore.activeJourney?.id === id) JourneyStore.setActiveJourney(undefined)
}
