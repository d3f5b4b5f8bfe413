import { useMutation } from '@tanstack/react-query'

import type { NewReview } from '@quillon/api-client/client/reviews'
import type { ReviewByRider } from '@quillon/api-client/records/review'

import { doOnce } from '@/app-core/clients/doOnce'
import { askWithoutRecord } from '@/app-core/clients/readAnswer'
import { Logger } from '@/app-core/logging/Logger'
import { ReviewRating } from '@/app-core/routing/tripRoutes'
import { refreshAfterRideChange } from '@/app-screens/booked-trips/stores/refreshAfterRideChange'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { st } from '@/locales'

type Opinion = Pick<ReviewByRider, 'comment' | 'tags'> & { rating?: number | null }

/** Sends what the rider thinks of a ride, once. */
export const sendReview = (review: Omit<NewReview, 'rating'> & { rating?: number }) =>
  doOnce<Opinion>({
    name: `review ${review.requestId}`,
    wish: review,
    isWanted: (standing) => keyOf(standing) === keyOf(review),
    async send({ reviews }) {
      await askWithoutRecord(reviews.post(review as NewReview))
      return review
    },
    find: async ({ requests }) => (await requests.get(review.requestId)).reviewByRider ?? undefined,
    describe,
    async onEffect() {
      // Home doesn't ask again, also if the rides can't be read now.
      await RequestStore.updateRequestOptimistically(review.requestId, { shouldRiderReview: false })
      void refreshAfterRideChange()
    },
  })

const keyOf = ({ rating, comment, tags }: Opinion) =>
  JSON.stringify([rating ?? null, comment?.trim() ?? '', [...(tags ?? [])].sort()])

/** "Thumbs up", and what the rider wrote. */
function describe({ rating, comment }: Opinion): string {
  const { accessibilityThumbsUp, accessibilityThumbsDown } = st.screens.review
  const thumb = rating === ReviewRating.Positive ? accessibilityThumbsUp : accessibilityThumbsDown
  return [typeof rating === 'number' && thumb(), comment].filter(Boolean).join('\n')
}

export const useTripReviewMutation = () =>
  useMutation({
    mutationFn: sendReview,
    onError: (error) => Logger.error('Failed to submit trip review', { error }),
  })
