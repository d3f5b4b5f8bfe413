import { useMutation, useQueryClient } from '@tanstack/react-query'

import type { NewReview } from '@quillon/api-client/client/reviews'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { doOnce } from '@/app-core/clients/doOnce'
import { Logger } from '@/app-core/logging/Logger'

export const ReviewQueryKey = [Resources.Reviews] as const

/** Sends what the rider thinks of a ride, once. */
export function useTripReviewMutation() {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: (review: Omit<NewReview, 'rating'> & { rating?: number }) =>
      doOnce({
        name: `review ${review.requestId}`,
        wish: review,
        counts: 'once',
        async send({ reviews }) {
          await reviews.post(review as NewReview)
          return true
        },
        async find({ requests }) {
          const { shouldRiderReview } = await requests.get(review.requestId)
          return shouldRiderReview ? undefined : true
        },
      }),
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: ReviewQueryKey }),
    onError: (error) => Logger.error('Failed to submit trip review', { error }),
  })
}
