import type { RequestCancellation } from '@quillon/api-client/client/requests'
import { RequestStatus } from '@quillon/domain-logic/request'

import { doOnce } from '@/app-core/clients/doOnce'

import { refreshAfterRideChange } from './refreshAfterRideChange'
import { RequestStore } from './RequestStore'

/** Cancels a booked ride, once, and notes that. */
export const cancelRide = (id: string, cancellation: RequestCancellation) =>
  doOnce({
    name: `cancel requests/${id}`,
    send: ({ requests }) => requests.cancel(id, cancellation),
    async find({ requests }) {
      const request = await requests.get(id)
      return request.status === RequestStatus.Cancelled ? request.cancellationDetails : undefined
    },
    async onEffect(cancellationDetails) {
      await RequestStore.updateRequestOptimistically(id, {
        status: RequestStatus.Cancelled,
        cancellationDetails,
      })
      await refreshAfterRideChange({ isInStore: true })
    },
  })
