/*
 * Groups request and dispatch statuses by what they have in common. The groups overlap:
 * `Completed` is both matched and terminal.
 */
import { RequestDispatchStatus, RequestStatus } from './request'

export const MATCHED_REQUEST_STATUSES: readonly RequestStatus[] = [
  RequestStatus.Accepted,
  RequestStatus.Arriving,
  RequestStatus.InProgress,
  RequestStatus.Completed,
]

/**
 * `NoDriversAvailable` is unmatched as well, but it stands among the terminal statuses.
 */
export const PROCESSING_REQUEST_STATUSES: readonly RequestStatus[] = [
  RequestStatus.Processing,
  RequestStatus.ServiceDisruption,
]

/**
 * The matched statuses without `Completed`.
 */
export const IN_PROGRESS_REQUEST_STATUSES: readonly RequestStatus[] = [
  RequestStatus.Accepted,
  RequestStatus.Arriving,
  RequestStatus.InProgress,
]

export const TERMINAL_STATUSES: readonly RequestStatus[] = [
  RequestStatus.Completed,
  RequestStatus.Cancelled,
  RequestStatus.NoDriversAvailable,
]

/**
 * `AwaitingDispatch` is the one dispatch status left out.
 */
export const ALLOWED_DISPATCH_STATUSES_FOR_REQUEST_REMATCH: ReadonlySet<RequestDispatchStatus> =
  new Set([
    RequestDispatchStatus.Unscheduled,
    RequestDispatchStatus.OnHold,
    RequestDispatchStatus.OfferedToFleet,
  ])
