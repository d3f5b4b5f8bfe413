import type { RequestIntentType } from '@quillon/domain-logic/request'
import type { Point } from '@quillon/geometry/geoJson'

import type { EstimateOutput } from './estimate'
import type { FareRedemptionStub, Price } from './fare'
import type { FixedLegNextDeparture, JourneyStep } from './journeyLeg'
import type { RequestAccessibilityFeature, RequestRiderType } from './party'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type { JourneyOptionLegMode, PickupDropoffType } from '../vocabulary/journey'
import type {
  JourneyAlertCause,
  JourneyAlertEffect,
  JourneyAlertSeverityLevel,
} from '../vocabulary/journeyAlert'

/** A planned itinerary that is not booked yet. */
export type JourneyOption = {
  riderId?: string
  createdInterface: CreatedInterface
  requestedStartAddress?: string
  requestedStartLocationName?: string
  requestedStartLocation: Point
  requestedEndAddress?: string
  requestedEndLocationName?: string
  requestedEndLocation: Point
  intentType: RequestIntentType
  scheduledStartTs: number
  scheduledMinStartTs?: number
  scheduledMaxStartTs?: number
  scheduledEndTs: number
  scheduledMinEndTs?: number
  scheduledMaxEndTs?: number
  fare?: Partial<Price>
  fareRedemptions: FareRedemptionStub[]
  riders: RequestRiderType[]
  accessibilityFeatures: RequestAccessibilityFeature[]
  legs: JourneyOptionLeg[]
  /** False when it cannot be booked. */
  isFeasible: boolean
  isUnmatched?: boolean
  waitingTimeSeconds: number
  walkDistanceMeters: number
  walkTimeSeconds: number
}

/** An on-demand leg has an `estimate`; routes, trips and alerts belong to fixed-route legs. */
export type JourneyOptionLeg = {
  agencyOtpId?: string
  agencyGtfsId?: string
  routeOtpId?: string
  routeGtfsId?: string
  routeLongName?: string
  /** The line number. */
  routeShortName?: string
  /** Hexadecimal, with or without "#", like the text colour. */
  routeColor?: string
  routeTextColor?: string
  mode: JourneyOptionLegMode
  /** The rider stays on board. */
  interlineWithPreviousLeg?: boolean
  tripOtpId?: string
  tripGtfsId?: string
  /** The destination shown on the vehicle. */
  headsign?: string
  directionId?: string
  travelDistanceM: number
  /** Encoded. */
  polyline?: string
  pickupAddress?: string
  pickupLocation?: Point
  dropoffAddress?: string
  dropoffLocation?: Point
  duration: number
  startTs: number
  startMinTs?: number
  startMaxTs?: number
  endTs: number
  endMinTs?: number
  endMaxTs?: number
  nextDepartures: FixedLegNextDeparture[]
  /** The stops that the leg passes, in order. */
  steps: JourneyStep[]
  estimate?: EstimateOutput
  isUnmatched?: boolean
  alerts: JourneyOptionLegAlert[]
  pickupType: PickupDropoffType
  dropoffType: PickupDropoffType
  agencyPhoneNumber?: string | null
}

export type JourneyOptionLegAlert = {
  id?: string | null
  cause?: JourneyAlertCause | null
  effect?: JourneyAlertEffect | null
  descriptionText?: string | null
  headerText?: string | null
  url?: string | null
  severityLevel?: JourneyAlertSeverityLevel | null
  effectiveStartDate?: number | null
  effectiveEndDate?: number | null
}
