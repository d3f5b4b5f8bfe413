/** Ratings lie between 0 and 1. */
export const ReviewUtils = {
  positiveRating: 0.6,
  isRatingPositive: (rating: number) => rating > ReviewUtils.positiveRating,
}
