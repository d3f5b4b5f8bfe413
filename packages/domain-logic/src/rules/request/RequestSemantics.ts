/*
 * Answers questions about a request from its status, its dispatch and its requested time. The
 * status groups are spread into the same object, so callers find the lists and the checks in one
 * place. Rematching builds on the checks for external dispatch, processing and overlong waiting,
 * while the time helpers turn an intent and one timestamp into both ends of a trip.
 */
import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

import { RequestDispatchStatus, RequestIntentType, RequestStatus } from '../../request'
import * as statusGroups from '../../requestStatusGroups'

const LONGEST_WAIT_FOR_DISPATCH = 15 * MINUTE

/** A requested time is a pickup or a drop-off, as the intent says. */
export type DesiredTime =
  | { intentType: typeof RequestIntentType.LeaveAt; requestedPickupTs: number }
  | { intentType: typeof RequestIntentType.ArriveBy; requestedDropoffTs: number }

type FlagDownRequest = { flagDownDutyId?: string | null }
type ExternalRequest = { externalDispatchFleetId?: string | null; isExternallyDispatched?: boolean }
type DispatchHistory = {
  /** In time order. */
  statusChanges: readonly { dispatchStatus?: RequestDispatchStatus | null; ts: number }[]
}
type DispatchedRequest = ExternalRequest &
  DispatchHistory & { status: RequestStatus; dispatchStatus?: RequestDispatchStatus | null }

/** What kind of a request a record is, and what may still happen to it. */
export const RequestSemantics = {
  ...statusGroups,

  isFlagDownRequest: ({ flagDownDutyId }: FlagDownRequest) => Boolean(flagDownDutyId),
  isRecurringRequest: ({ recurrenceId }: { recurrenceId?: string | null }) => Boolean(recurrenceId),

  isMatched: (status: RequestStatus) => statusGroups.MATCHED_REQUEST_STATUSES.includes(status),
  isProcessing: (status: RequestStatus) =>
    statusGroups.PROCESSING_REQUEST_STATUSES.includes(status),
  isTerminal: (status: RequestStatus) => statusGroups.TERMINAL_STATUSES.includes(status),

  // The order of the checks matters. An accepted request may be rematched whoever serves it, an
  // arriving one only if it isn't dispatched externally, and an external one in processing without
  // regard to its dispatch status. The rest must belong to the processing group and have a
  // dispatch status.
  isRematchingAllowed(request: DispatchedRequest): boolean {
    const { status, dispatchStatus } = request
    const isExternal = RequestSemantics.isExternallyDispatched(request)
    if (status === RequestStatus.Accepted) return true
    if (status === RequestStatus.Arriving) return !isExternal
    if (status === RequestStatus.Processing && isExternal) return true
    if (!RequestSemantics.isProcessing(status) || !dispatchStatus) return false
    // A dispatch status outside the allowed set still passes once the request has waited too long,
    // judged by the current time.
    return (
      statusGroups.ALLOWED_DISPATCH_STATUSES_FOR_REQUEST_REMATCH.has(dispatchStatus) ||
      RequestSemantics.hasBeenInAwaitingDispatchForTooLong(request)
    )
  },

  /** Whether the request was matched before and went back to processing. */
  isKeepingOriginalFlexWindow(request: {
    status?: RequestStatus
    matchedPickupWindow?: object | null
    matchedDropoffWindow?: object | null
    initialScheduledPickupTs?: number | null
    initialScheduledDropoffTs?: number | null
  }): boolean {
    // The type checks let a timestamp of 0 count as set, which a test for truth would reject. One
    // matched window is enough, but both initial times are needed.
    return (
      request.status !== undefined &&
      RequestSemantics.isProcessing(request.status) &&
      Boolean(request.matchedPickupWindow ?? request.matchedDropoffWindow) &&
      typeof request.initialScheduledPickupTs === 'number' &&
      typeof request.initialScheduledDropoffTs === 'number'
    )
  },

  // An intent other than these two gives undefined, so callers must handle that.
  wrapDesiredTime(ts: number, intentType: RequestIntentType): DesiredTime | undefined {
    if (intentType === RequestIntentType.LeaveAt) return { requestedPickupTs: ts, intentType }
    if (intentType === RequestIntentType.ArriveBy) return { requestedDropoffTs: ts, intentType }
  },

  getDesiredTs(desired: DesiredTime): number | undefined {
    if (desired.intentType === RequestIntentType.LeaveAt) return desired.requestedPickupTs
    if (desired.intentType === RequestIntentType.ArriveBy) return desired.requestedDropoffTs
  },

  // The requested end stays as it is and the other is derived: arriving by 5000 with 600 of travel
  // gives a pickup at 4400.
  buildRequestedTimes(desired: DesiredTime, travelDuration: number) {
    const { intentType } = desired
    if (intentType === RequestIntentType.LeaveAt) {
      const { requestedPickupTs } = desired
      const requestedDropoffTs = requestedPickupTs + travelDuration
      return { intentType, requestedPickupTs, requestedDropoffTs }
    }
    if (intentType === RequestIntentType.ArriveBy) {
      const { requestedDropoffTs } = desired
      const requestedPickupTs = requestedDropoffTs - travelDuration
      return { intentType, requestedPickupTs, requestedDropoffTs }
    }
  },

  /** The record's own word goes before the fleet that serves it. */
  isExternallyDispatched: (request: ExternalRequest) =>
    request.isExternallyDispatched ?? Boolean(request.externalDispatchFleetId),

  // A request that already has `dropoffAsap` set isn't eligible again.
  isDropoffAsapEligible: (
    request: ExternalRequest & { status: RequestStatus; dropoffAsap?: boolean },
  ) =>
    request.status === RequestStatus.InProgress &&
    !RequestSemantics.isExternallyDispatched(request) &&
    !request.dropoffAsap,

  hasBeenInAwaitingDispatchForTooLong({ statusChanges }: DispatchHistory, now = Time.getNowTs()) {
    // The last entry is taken as the latest, so unsorted changes would give a wrong answer. An
    // empty history counts as not waiting.
    const latest = statusChanges.at(-1)
    // The comparison is strict: a wait of exactly 15 minutes is not yet too long.
    return (
      latest?.dispatchStatus === RequestDispatchStatus.AwaitingDispatch &&
      latest.ts < now - LONGEST_WAIT_FOR_DISPATCH
    )
  },
}
