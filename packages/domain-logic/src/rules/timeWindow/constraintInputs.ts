import type { RideDurations } from './requestConstraints'
import type { MatchingEndpoint } from '../../request'
import type { ArriveByPickupConstraintType, ScheduledRequestFlexWindowType } from '../../service'
import type { BoardingRequest, ServiceBoardingInfo } from '../request/BoardingTimeCalculator'
import type { DesiredTime } from '../request/RequestSemantics'

/* What the time windows of a request are made from. Times are Unix seconds, durations seconds. */

export type ArriveByPickup = {
  /** "detour" when absent. */
  arriveByPickupConstraintType?: ArriveByPickupConstraintType | null
  /** The widest pickup window; unlimited when absent. */
  arriveByPickupConstraintFlex?: number | null
}

/** How far the window of a search may reach before and after the desired time. */
export type SearchedTime = DesiredTime &
  ArriveByPickup & { searchFlexBackward: number; searchFlexForward: number }

export type BookedTime = DesiredTime & { endpoint: MatchingEndpoint }

type RideRequest = RideDurations & BoardingRequest

export type UnmatchedRequest = RideRequest & { isRecurring?: boolean }

export type MatchedRequest = RideRequest &
  ArriveByPickup & {
    id: string
    recurrenceId?: string | null
    acceptedFlexBackward: number
    acceptedFlexForward: number
    initialScheduledPickupTs?: number | null
    initialScheduledDropoffTs?: number | null
  }

export type EstimateContext = {
  estimateCreatedTs: number
  maxPickupWalkingDuration: number
  maxDropoffWalkingDuration: number
}

export type ServiceSettings = ServiceBoardingInfo & {
  scheduledRequestFlexWindowType: ScheduledRequestFlexWindowType
  buildNextAvailableRequestsForNow: boolean
  arriveByWindowsBuffer: number
  recurringTripArriveByWindowsBuffer: number
}
