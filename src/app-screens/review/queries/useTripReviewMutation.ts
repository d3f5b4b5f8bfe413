import { useMutation } from '@tanstack/react-query'

import type { NewReview } from '@quillon/api-client/client/reviews'

import { doOnce } from '@/app-core/clients/doOnce'
import { askWithoutRecord } from '@/app-core/clients/readAnswer'
import { Logger } from '@/app-core/logging/Logger'
import { refreshAfterRideChange } from '@/app-screens/booked-trips/stores/refreshAfterRideChange'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'

/** Sends what the rider thinks of a ride, once. */
export function useTripReviewMutation() {
  return useMutation({
    mutationFn: (review: Omit<NewReview, 'rating'> & { rating?: number }) =>
      doOnce({
        name: `review ${review.requestId}`,
        wish: review,
        counts: 'once',
        async send({ reviews }) {
          await askWithoutRecord(reviews.post(review as NewReview))
          return true
        },
        async find({ requests }) {
          const { shouldRiderReview } = await requests.get(review.requestId)
          return shouldRiderReview ? undefined : true
        },
        async onEffect() {
          // Home doesn't ask again, also if the rides can't be read now.
          await RequestStore.updateRequestOptimistically(review.requestId, {
            shouldRiderReview: false,
          })
          void refreshAfterRideChange()
        },
      }),
    onError: (error) => Logger.error('Failed to submit trip review', { error }),
  })
}
