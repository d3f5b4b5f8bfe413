/*
 * Defines the tags for reviews and builds the default set from two lists, one of praise and one of
 * complaint. Tags that suit both lists are kept once and spread into each.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ReviewRole = defineEnum(['rider', 'driver'])
export type ReviewRole = EnumValue<typeof ReviewRole>

export const CustomReviewTagType = defineEnum(['positive', 'negative'])
export type CustomReviewTagType = EnumValue<typeof CustomReviewTagType>

/**
 * A value here isn't a default until it is in one of the lists below; `pickup` and `dropoff` are
 * in neither.
 */
export const ReviewTag = defineEnum([
  'appExperience',
  'professionalism',
  'aboveAndBeyond',
  'comfort',
  'driving',
  'onTime',
  'traffic',
  'lateDriver',
  'dropoff',
  'pickup',
  'busyService',
  'noShow',
  'stopLocation',
  'price',
  'transitConnection',
])
export type ReviewTag = EnumValue<typeof ReviewTag>

/**
 * These seven keys occur twice in the defaults, so a default tag is identified by key and type
 * together.
 */
const TAGS_OF_BOTH_KINDS: readonly ReviewTag[] = [
  ReviewTag.AppExperience,
  ReviewTag.Comfort,
  ReviewTag.Driving,
  ReviewTag.Professionalism,
  ReviewTag.StopLocation,
  ReviewTag.Price,
  ReviewTag.TransitConnection,
]

export const POSITIVE_REVIEW_TAGS: readonly ReviewTag[] = [
  ReviewTag.AboveAndBeyond,
  ReviewTag.OnTime,
  ...TAGS_OF_BOTH_KINDS,
]

export const NEGATIVE_REVIEW_TAGS: readonly ReviewTag[] = [
  ReviewTag.Traffic,
  ReviewTag.LateDriver,
  ReviewTag.BusyService,
  ReviewTag.NoShow,
  ...TAGS_OF_BOTH_KINDS,
]

/**
 * The letter comes from the position: `appExperience` is at index 2 among the positive tags and
 * gets 'd', at index 4 among the negative ones and gets 'f'. The string has 11 letters, as many as
 * the longer list has tags; past its end `charAt` gives an empty string, so a twelfth tag needs a
 * longer one.
 */
const inOrder = (tags: readonly ReviewTag[], type: CustomReviewTagType) =>
  tags.map((key, index) => ({
    key,
    type,
    labels: {} as Record<string, string>,
    order: 'bcdefghijkl'.charAt(index),
  }))

/** The tags that an organisation starts with; `order` sorts within each kind. */
export const DEFAULT_REVIEW_TAGS = [
  ...inOrder(POSITIVE_REVIEW_TAGS, CustomReviewTagType.Positive),
  ...inOrder(NEGATIVE_REVIEW_TAGS, CustomReviewTagType.Negative),
]
