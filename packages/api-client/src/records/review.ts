import type { StoredRecord } from './storedRecord'
import type { UserStub } from './user'
import type { CustomReviewTagType } from '../vocabulary/review'

export type Review = StoredRecord & {
  reviewerId: string
  revieweeId: string | null
  /** From 0 to 1: a good ride has 1, a bad one 0. */
  rating: number | null
  comment: string | null
  requestId: string
  /** @deprecated */
  completed: boolean
  reviewee: UserStub | null
  /** Keys of review tags. */
  tags?: string[]
}

export type ReviewByRider = {
  id: string
  createdAt: number
  updatedAt: number
  /** From 0 to 1. */
  rating: number | null
  comment: string | null
  /** @deprecated */
  completed: boolean
  /** Keys of review tags. */
  tags?: string[]
}

export type CustomReviewTag = StoredRecord & {
  key: string
  type: CustomReviewTagType
  /** By language code. */
  labels: Record<string, string>
  /** Compared as text. */
  order: string
}
