import type { CustomReviewTag } from '@quillon/api-client/records/review'

import { ReviewRating } from '@/app-core/routing/tripRoutes'
import { st } from '@/locales'

/** A tag with its texts for the rider and for the organisation that reads the review. */
export type ReviewTagOption = CustomReviewTag & {
  riderLanguageTag: string
  defaultLanguageTag: string
}
export type ReviewTagConfiguration = {
  positiveTags: readonly ReviewTagOption[]
  negativeTags: readonly ReviewTagOption[]
}

const getTags = (rating: ReviewRating | undefined, config: ReviewTagConfiguration) =>
  rating === ReviewRating.Positive ? config.positiveTags : config.negativeTags

export const getTagsForRider = (
  rating: ReviewRating | undefined,
  config: ReviewTagConfiguration | undefined,
): string[] | null =>
  rating === undefined || !config
    ? null
    : getTags(rating, config).map(({ riderLanguageTag }) => riderLanguageTag)

/** Reviews name their tags by the texts that the organisation reads. */
export const getTagsForAdmin = (
  rating: ReviewRating | undefined,
  config: ReviewTagConfiguration,
  selected: readonly string[] | undefined,
): string[] | undefined =>
  selected?.map(
    (label) =>
      getTags(rating, config).find(({ riderLanguageTag }) => riderLanguageTag === label)
        ?.defaultLanguageTag ?? label,
  )

export function getReviewDescription(rating: ReviewRating | undefined): string {
  const { positiveDescription, negativeDescription, reviewDescription } = st.screens.review
  if (rating === undefined) return reviewDescription()
  return rating === ReviewRating.Positive ? positiveDescription() : negativeDescription()
}
