import type { Approval } from './approval'
import type { EstimateOutput } from './estimate'
import type { GroupConditionType } from '../vocabulary/groupCondition'
import type { RequestMisbookingReason } from '../vocabulary/misbooking'

/** Offers around the time that the rider asked for. */
export type BookingOptions = {
  bookingOptions?: BookingOption[]
  conditionalEligibility?: ConditionalEligibility
  requestRequirements?: {
    condition?: Approval
    isMet?: boolean
    groupMembershipId?: string
    groupId?: string
  }[]
  misbookingWarnings?: { reason: RequestMisbookingReason; metadata: Record<string, unknown> }[]
}

/** One offer, for one time window. */
export type BookingOption = { timeWindow?: BookingTimeWindow } & (
  | { resultType?: 'successfulEstimate'; payload?: EstimateOutput }
  | { resultType?: 'noDriversAvailable'; payload?: NoDriversAvailablePayload }
  | { resultType?: 'outsideOfServiceHours'; payload?: { estimateId: string } }
)

export type NoDriversAvailablePayload = {
  estimateId: string
  /** The ride as it would be if a vehicle were free. */
  theoreticalEstimate?: EstimateOutput
  /** The trip can be booked all the same, without a vehicle yet. */
  canCreateUnmatched: boolean
}

export type BookingTimeWindow = {
  fromTs: number
  untilTs: number
  /** The time for which the option was computed. */
  requestedTs: number
  /** It holds the time that the rider asked for. */
  isDesiredWindow: boolean
}

/** What the rider's group memberships allow for this trip. */
export type ConditionalEligibility = {
  approvals?: {
    approvalDetails?: Approval
    isMet: boolean
    groupMembershipId?: string
    groupId?: string
    value?: { type: GroupConditionType }
  }[]
  groupConditions?: {
    condition: { name: string }
    isMet: boolean
    /** The condition still waits for somebody to check it. */
    requiresValidation: boolean
  }[]
}
