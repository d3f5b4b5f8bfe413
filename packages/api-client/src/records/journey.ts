import type { RequestIntentType } from '@quillon/domain-logic/request'
import type { Point } from '@quillon/geometry/geoJson'

import type { JourneyLeg } from './journeyLeg'
import type { RequestAccessibilityFeature, RequestRiderType } from './party'
import type { StoredRecord } from './storedRecord'
import type { CreatedInterface } from '../vocabulary/createdInterface'

/**
 * A booked journey. The `initial` times are those of the booking; the others follow the live plan.
 */
export type MultimodalJourney = StoredRecord & {
  riderId: string
  representativeId?: string | null
  /** A departure or an arrival, as `intentType` says. */
  requestedTs: number
  intentType: RequestIntentType
  requestedStartAddress: string
  requestedStartLocationName: string
  requestedStartLocation: Point
  requestedEndAddress: string
  requestedEndLocationName: string
  requestedEndLocation: Point
  createdInterface?: CreatedInterface
  riders?: RequestRiderType[]
  accessibilityFeatures?: RequestAccessibilityFeature[] | null
  initialScheduledStartTs: number
  initialScheduledMinStartTs: number
  initialScheduledMaxStartTs: number
  scheduledMinStartTs?: number
  scheduledStartTs?: number
  scheduledMaxStartTs?: number
  initialScheduledEndTs: number
  initialScheduledMinEndTs: number
  initialScheduledMaxEndTs: number
  scheduledMinEndTs?: number
  scheduledEndTs?: number
  scheduledMaxEndTs?: number
  cancelledTs?: number | null
  cancelledBy?: string | null
  cancellationReason?: string | null
  legs: JourneyLeg[]
}

/** The short form, which names the on-demand requests in place of the legs. */
export type MultimodalJourneySummary = Omit<
  MultimodalJourney,
  | 'representativeId'
  | 'createdInterface'
  | 'riders'
  | 'accessibilityFeatures'
  | 'legs'
  | 'requestedStartLocationName'
  | 'requestedEndLocationName'
> & {
  requestedStartLocationName?: string
  requestedEndLocationName?: string
  requestIds?: string[]
}
