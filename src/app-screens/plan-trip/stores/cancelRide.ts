import type { RequestCancellation } from '@quillon/api-client/client/requests'
import { RequestStatus } from '@quillon/domain-logic/request'

import { cancelRequest, getRequest } from '@/app-core/api/requests'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'
import { Logger } from '@/app-core/logging/Logger'

import { RequestStore } from './RequestStore'

/** Cancels a booked ride, once, and notes that. */
export async function cancelRide(id: string, cancellation: RequestCancellation) {
  const cancellationDetails = await doOnce(`cancel requests/${id}`, {
    send: () => cancelRequest(id, cancellation, { timeoutSeconds: busySeconds }),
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
