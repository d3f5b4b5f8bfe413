/*
 * Vocabularies for reporting a request as booked wrongly: the reason, the progress of the report
 * and the kind of missed cancellation.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RequestMisbookingReason = defineEnum([
  'inaccurateTime',
  'inaccurateLocation',
  'duplicate',
  'accessibilityFeatures',
  'missedCancellation',
])
export type RequestMisbookingReason = EnumValue<typeof RequestMisbookingReason>

export const RequestMisbookingStatus = defineEnum(['needsReview', 'resolved', 'stale'])
export type RequestMisbookingStatus = EnumValue<typeof RequestMisbookingStatus>

export const MissedCancellationType = defineEnum(['noShow', 'riderCancellation'])
export type MissedCancellationType = EnumValue<typeof MissedCancellationType>

/**
 * The `Record` type demands a text for each kind, so adding a kind without its wording fails to
 * compile.
 */
export const MissedCancellationTypeDisplayText: Readonly<Record<MissedCancellationType, string>> = {
  noShow: 'no-show',
  riderCancellation: 'rider cancellation',
}
