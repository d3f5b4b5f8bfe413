import type { Currency } from '@quillon/currency/Currency'
import type { ServiceAccessibilityFeature } from '@quillon/domain-logic/accessibility'
import type { RequestIntentType } from '@quillon/domain-logic/request'
import type { RiderType } from '@quillon/domain-logic/rider'
import type { ScheduledRequestFlexWindowType } from '@quillon/domain-logic/service'
import type { TimeRule as TimeRuleEntry } from '@quillon/domain-logic/timeRule'
import type { LineString, Point } from '@quillon/geometry/geoJson'

import type { FareRedemptionStub, FareStub } from './fare'
import type { FleetStub } from './fleet'
import type { RequestAccessibilityFeature, RequestRiderType } from './party'
import type { EstimatedRange } from './request'
import type { ServiceBrand } from './service'
import type { FleetRanking } from '../vocabulary/fleetRankingSchemas'
import type { ServiceTripType, ServiceType } from '../vocabulary/service'
import type { AllowCreatingNewUnmatchedRequestsTypes } from '../vocabulary/unmatchedRequest'

/** A priced and timed offer of one service; a booking names its `id`. */
export type EstimateOutput = {
  id: string
  riderId?: string | null
  serviceId: string
  serviceType: ServiceType
  serviceName: string | null
  serviceDescription: string | null
  serviceBrand: ServiceBrand
  numRiders: number
  requestedPickupTs: number
  requestedPickupAddress: string
  requestedDropoffTs: number
  requestedDropoffAddress: string
  requestedPickupLocation: Point
  requestedDropoffLocation: Point
  scheduledPickupTs: number
  scheduledPickupAddress: string
  scheduledDropoffAddress: string
  scheduledPickupLocation: Point
  scheduledDropoffLocation: Point
  /** Width of the pickup window, in seconds. */
  requestedFlexibility: number
  travelDuration: number
  travelDurationFlexibility: number
  pickupWalkingDuration: number
  pickupWalkingPolyline: LineString | null
  dropoffWalkingDuration: number
  dropoffWalkingPolyline: LineString | null
  /** @deprecated Superseded by `fare`. */
  priceAmount: number
  /** @deprecated Superseded by `fare`. */
  priceTax: number
  /** @deprecated Superseded by `fare`. */
  priceCurrency: Currency
  accessibilityFeatures: RequestAccessibilityFeature[]
  travelDistance: number
  fare: FareStub
  fareRedemptions?: FareRedemptionStub[]
  riders: RequestRiderType[]
  /** Until the booking the pickup may move this many metres around the requested place. */
  scheduledPickupRadius?: number | null
  scheduledDropoffRadius?: number | null
  intentType: RequestIntentType
  estimatedPickupTime: EstimatedRange
  estimatedDropoffTime: EstimatedRange
  /** The duty that would serve a booking. */
  lockedToDutyId?: string | null
  /** Best first. */
  fleetRanking?: FleetRanking[]
  scheduledPickupStopDescription?: string | null
  scheduledDropoffStopDescription?: string | null
}

/** A service that could carry the trip, with the rules for planning it. */
export type EstimateService = {
  serviceId: string
  serviceType: ServiceType
  serviceName: string | null
  serviceExternalName?: string | null
  serviceDescription: string | null
  serviceBrand: ServiceBrand
  /** Of the zone in which the trip falls. */
  serviceTimeRules: TimeRuleEntry[]
  serviceTimezone: string
  serviceStartDate: string
  serviceEndDate: string
  /** @deprecated Superseded by `serviceTimeRules`. */
  serviceExclusionDates: string[]
  /** Width of the pickup window, in seconds. */
  serviceDefaultFlexibility: number
  /** When that zone operates. */
  serviceAvailabilityRanges: { startTs: number; endTs: number }[]
  serviceEarliestOnDemandTs: number
  serviceEarliestSchedulableTs: number
  serviceAccessibilityFeatures: ServiceAccessibilityFeature[]
  /** @deprecated Superseded by `fare`. */
  priceAmount: number
  /** @deprecated Superseded by `fare`. */
  priceTax: number
  /** @deprecated Superseded by `fare`. */
  priceCurrency: Currency
  serviceAllowScheduledLeaveAtBooking: boolean
  serviceAllowScheduledArriveByBooking: boolean
  fare: FareStub
  fareRedemptions?: FareRedemptionStub[]
  serviceRiderTypes: RiderType[]
  serviceLinkedFleets: FleetStub[]
  /** Ids of payment method types. */
  serviceEnabledPaymentMethodTypes: string[]
  serviceIsCashEnabled: boolean
  /** In one booking from the rider app; null for no limit. */
  serviceMaxRiders: number | null
  serviceMaxRidersOtherInterfaces: number | null
  serviceIsTippingEnabled: boolean
  tipPolicyId?: string | null
  serviceShowPickupDropoffWindows: boolean
  serviceScheduledRequestFlexWindowType: ScheduledRequestFlexWindowType
  allowUnmatchedRequests: boolean
  allowCreatingNewUnmatchedRequests: AllowCreatingNewUnmatchedRequestsTypes[]
  allowedAdminTripTypes?: ServiceTripType[]
  serviceMinTripDistanceMeters: number
}
