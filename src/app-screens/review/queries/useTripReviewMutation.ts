import { useMutation, useQueryClient } from '@tanstack/react-query'

import type { NewReview } from '@quillon/api-client/client/reviews'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { getRequest } from '@/app-core/api/requests'
import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'
import { Logger } from '@/app-core/logging/Logger'

export const ReviewQueryKey = [Resources.Reviews] as const

/** Sends what the rider thinks of a ride, once. */
export function useTripReviewMutation() {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: (review: Omit<NewReview, 'rating'> & { rating?: number }) =>
      doOnce(`review ${review.requestId}`, {
        async send() {
          const { reviews } = ApiClientBuilder.build({ timeoutSeconds: busySeconds })
          await reviews.post(review as NewReview)
          return true
        },
        async look() {
          const { shouldRiderReview } = await getRequest(review.requestId)
          return shouldRiderReview ? undefined : true
        },
      }),
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: ReviewQueryKey }),
    onError: (error) => Logger.error('Failed to submit trip review', { error }),
  })
}
