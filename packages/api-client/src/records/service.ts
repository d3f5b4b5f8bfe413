import type { ServiceAccessibilityFeature } from '@quillon/domain-logic/accessibility'
import type { RiderType } from '@quillon/domain-logic/rider'
import type {
  ArriveByPickupConstraintType,
  ScheduledRequestFlexWindowType,
  WalkingDirectionsStrategy,
} from '@quillon/domain-logic/service'
import type { TimeRule as TimeRuleEntry, TimeRuleOverride } from '@quillon/domain-logic/timeRule'

import type { FleetStub } from './fleet'
import type { StoredRecord } from './storedRecord'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type {
  DetourType,
  MatchingPriority,
  MinAdvanceBookingType,
  ServiceCancellationPolicy,
  ServiceStatus,
  ServiceSupplyType,
  ServiceTripType,
  ServiceType,
} from '../vocabulary/service'
import type { AllowCreatingNewUnmatchedRequestsTypes } from '../vocabulary/unmatchedRequest'

/** One on-demand service, with its booking rules and dispatch settings. */
export type Service = StoredRecord & {
  name: string
  /** Shown to riders in place of `name`. */
  externalName?: string | null
  description: string | null
  type: ServiceType
  /** YYYY-MM-DD */
  startDate: string
  /** YYYY-MM-DD, the last day of service. */
  endDate: string
  timeRules: TimeRuleEntry[]
  /** @deprecated Superseded by the time rules of zones. */
  exclusionDates: string[]
  /** Seconds at each stop, however many riders board. */
  baseBoardingTime: number
  /** @deprecated */
  perRiderBoardingTime: number
  /** @deprecated Superseded by the fleet's type. */
  supplyType: ServiceSupplyType
  /** @deprecated */
  allowPublicDrivers: boolean
  /** @deprecated */
  minDriverNoticeSeconds: number
  status: ServiceStatus
  timezone: string
  accessibilityFeatures: ServiceAccessibilityFeature[]
  timeRuleOverrides: TimeRuleOverride[]
  riderReviewsEnabled: boolean
  /** @deprecated */
  driverReviewsEnabled: boolean
  allowScheduledLeaveAtBooking: boolean
  allowScheduledArriveByBooking: boolean
  bookingRuleMessage?: string | null
  /** Where riders can book outside the rules. */
  bookingRuleBookingUrl?: string | null
  riderTypes: RiderType[]
  detourFlexibilitySeconds?: number
  /** Older than `availableToInterfaces`; where it is there, the kinds of booking on offer still go by it. */
  isAvailableToRiderInterface?: boolean
  minAdvanceBookingType?: MinAdvanceBookingType
  /** For a fixed offset. */
  minAdvanceBookingSeconds?: number
  /** For a time of day: seconds from midnight. */
  minAdvanceBookingTimeOfDay?: number
  allowAdminOverrideMinAdvanceBooking: boolean
  maxAdvanceBookingDays: number
  /** Wins over the days when both are set. */
  maxAdvanceBookingSeconds?: number
  allowAdminOverrideMaxAdvanceBooking: boolean
  nextAvailableFlexibility: unknown
  linkedFleets: FleetStub[]
  metadata?: Record<string, unknown>
  /** @deprecated Superseded by `acceptedFlexLeaveAtForward`. */
  pickupFlexibility?: number
  scheduledRequestFlexWindowType: ScheduledRequestFlexWindowType
  /** How far a scheduled trip may be moved from the time asked for, in seconds. */
  acceptedFlexLeaveAtForward: number
  acceptedFlexLeaveAtBackward: number
  acceptedFlexArriveByBackward: number
  arriveByPickupConstraintFlex: number
  arriveByPickupConstraintType: ArriveByPickupConstraintType
  /** How far from the time asked for estimates are searched, in seconds. */
  scheduledSearchFlexLeaveAtForward: number
  scheduledSearchFlexLeaveAtBackward: number
  scheduledSearchFlexArriveByBackward: number
  /** The same for recurring trips. */
  recurringTripFlexLeaveAtForward: number
  recurringTripFlexLeaveAtBackward: number
  recurringTripFlexArriveByBackward: number
  /** Paying on board is allowed. */
  isCashEnabled: boolean
  /** Ids of payment method types. */
  enabledPaymentMethodTypes: string[]
  delayMatchingOutcomeNotification?: boolean
  /** Hours before the trip at which riders learn its details. */
  delayMatchingScheduledCutoffBackward?: number
  brandImageUrl: string | null
  matchingPriority?: MatchingPriority
  minTripDistanceMeters?: number
  /** Rides may be shared. */
  enablePooling?: boolean
  disallowPoolingWithOtherServices?: boolean
  /** @deprecated Superseded by `availableToInterfaces`. */
  isAvailableToDriverInterface?: boolean
  /** In one booking from the rider app; null for no limit. */
  maxRiders?: number | null
  /** The same for all other interfaces. */
  maxRidersOtherInterfaces?: number | null
  enableTipping: boolean
  walkingDirections: WalkingDirectionsStrategy
  fareRuleId?: string | null
  tipPolicyId?: string | null
  showDriverProfileToRiders?: boolean
  fareVisibleToRiders?: boolean
  /** How many days ahead recurring trips are generated. */
  recurringTripCreationDeadlineDays: number
  showPickupDropoffWindows: boolean
  /** The largest manual override of a request's time constraints, in seconds. */
  maxConstraintOverride: number
  isVisible?: boolean
  buildNextAvailableRequestsForNow?: boolean
  disableBumpingToEarlierProtection?: boolean
  disableBumpingToLaterProtection?: boolean
  /** Below this wait fleets are matched by priority, above it by the shortest wait. */
  fleetPriorityWaitSeconds: number
  /** Relative to the trip, in seconds. */
  startTryingToMatchOffset: number | null
  stopTryingToMatchOffset: number | null
  availableToInterfaces: CreatedInterface[]
  cancellationPolicy: ServiceCancellationPolicy
  /** A request may stay without a vehicle. */
  allowUnmatchedRequests: boolean
  allowCreatingNewUnmatchedRequests: AllowCreatingNewUnmatchedRequestsTypes[]
  allowDriverToEditRequestPaymentMethod: boolean
  hasCustomFare: boolean
  /** How many options are offered beside the time asked for. */
  leaveAtNumberOfFallbacksForward: number
  leaveAtNumberOfFallbacksBackward: number
  arriveByNumberOfFallbacksBackward: number
  targetedOptimization: boolean
  arriveByWindowsBuffer: number
  allowedAdminTripTypes: ServiceTripType[]
  recurringTripArriveByWindowsBuffer?: number
  /** Seconds of detour that are always allowed. */
  minimumAllowedDetour?: number
  maximumAllowedTimeInVehicle?: number | null
  detourType?: DetourType
  detourMultiplier?: number
  /** Only authorised users may book. */
  isRestricted: boolean
  maxAutoConstraintOverride: number
  /** Stops complete themselves. */
  autoCompleteSlots: boolean
  autoCompleteSlotsAfterSeconds: number | null
}

/** How a service presents itself to riders. */
export type ServiceBrand = {
  photoUrl: string
  name: string
  /** Shown to riders in place of `name`. */
  externalName?: string | null
}
