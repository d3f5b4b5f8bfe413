import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'
import { HOUR, MINUTE } from '@quillon/time/units'

import { RequestDispatchStatus, RequestStatus } from './request'
import { PROCESSING_REQUEST_STATUSES } from './requestStatusGroups'

/** The outcome of one attempt to dispatch a request. */
export const DispatchStatus = defineEnum(['success', 'pending', 'infeasible', 'failed', 'error'], {
  UnexpectedError: 'error',
})
export type DispatchStatus = EnumValue<typeof DispatchStatus>

export const VERY_LATE_THRESHOLD = 10 * MINUTE
export const VERY_DELAYED_THRESHOLD = 10 * MINUTE
export const DUPLICATE_REQUEST_BUFFER = 30 * MINUTE
export const RETURN_TRIP_BUFFER = 10 * MINUTE

const REQUEST_REVERSE_ALLOWED = HOUR

/** What an operator may do to a request by hand. */
export const ManualIntervention = {
  REQUEST_REVERSE_ALLOWED,
  /** A payment outlives the period in which its request may still be reversed. */
  PAYMENT_CANCEL_DELAY: REQUEST_REVERSE_ALLOWED + 5 * MINUTE,
  ON_HOLD_AFTER_UNMATCHING_TIME: 5 * MINUTE,

  canRequestBeForceMatched(
    status: RequestStatus,
    dispatchStatus?: RequestDispatchStatus | null,
  ): boolean {
    if (PROCESSING_REQUEST_STATUSES.includes(status)) {
      return (
        dispatchStatus === RequestDispatchStatus.Unscheduled ||
        dispatchStatus === RequestDispatchStatus.OnHold
      )
    }
    return status === RequestStatus.Accepted || status === RequestStatus.Arriving
  },
}

/** The detour that a request may be given, in seconds. The cap wins over the minimum. */
export function calculateDetourFlexibility(
  useReferenceDuration: boolean,
  referenceDuration: number | null | undefined,
  directDuration: number,
  factor: number,
  minFlexibility: number,
  maxTotalDuration?: number | null,
): number {
  const cap = Math.max(0, (maxTotalDuration ?? Infinity) - directDuration)
  const flexibility =
    useReferenceDuration && typeof referenceDuration === 'number'
      ? Math.round(referenceDuration * factor) - directDuration
      : Math.round(directDuration * factor)
  return Math.min(Math.max(flexibility, minFlexibility), cap)
}
