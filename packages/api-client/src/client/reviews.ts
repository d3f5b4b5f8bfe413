/*
 * Builds typed calls for reviews and the custom tags they can carry.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { CustomReviewTag, Review } from '../records/review'

/**
 * Picked from Review, so a change to those field types reaches new reviews too.
 */
export type NewReview = Pick<Review, 'rating' | 'comment' | 'tags' | 'requestId' | 'reviewerId'>

export class ReviewResource extends GenericResource {
  readonly get = this.buildGet<Review>()
  readonly list = this.buildList<Review>()
  readonly post = this.buildPost<Review, NewReview>()
}

export class CustomReviewTagsResource extends GenericResource {
  readonly list = this.buildList<CustomReviewTag>()
  readonly patch = this.buildPatch<CustomReviewTag>()
  readonly post = this.buildPost<CustomReviewTag>()
  /**
   * Exposed as delete, though buildDel makes it.
   */
  readonly delete = this.buildDel()
}
