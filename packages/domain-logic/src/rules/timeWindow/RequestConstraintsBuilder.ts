/*
 * Builds constraints along two choices: the entry method stands for the stage, before or after the
 * match, and the intent type then selects the leave-at or arrive-by method. Leave-at requests get
 * a pickup window and a maximum time in the vehicle. Arrive-by requests get a drop-off window,
 * which `buildForArriveBy` may complete with a pickup window. Before the match the windows open
 * around the searched time, corrected for walking; afterwards they open around the requested or
 * the initially scheduled time. Methods call each other through the exported object, not through
 * `this`.
 */
import { InternalServerError } from '@quillon/error-types/serverErrors'
import { Logger } from '@quillon/logging/Logger'
import { MINUTE } from '@quillon/time/units'

import {
  buildForArriveBy,
  buildForArriveByWithTwoWindowsLegacy,
  buildForArriveByWithTwoWindowsV2,
} from './arriveByConstraints'
import type {
  BookedTime,
  EstimateContext,
  MatchedRequest,
  SearchedTime,
  ServiceSettings,
  UnmatchedRequest,
} from './constraintInputs'
import {
  allowTimeInVehicle,
  allowTimeInVehicleBeforeMatch,
  type RequestConstraints,
} from './requestConstraints'
import { IRequestConstraintsType } from '../../constraint'
import { MatchingEndpoint, RequestIntentType } from '../../request'
import { ScheduledRequestFlexWindowType, usesGuaranteedWindows } from '../../service'
import { RequestSemantics } from '../request/RequestSemantics'

/**
 * Selects by the field that a member carries, so the same helper narrows both `SearchedTime` and
 * `BookedTime`.
 */
type LeaveAt<Time> = Extract<Time, { requestedPickupTs: number }>
type ArriveBy<Time> = Extract<Time, { requestedDropoffTs: number }>

/**
 * Both buffers are upper bounds; `getDesiredBuffer` shortens them when the window reaches back
 * less far.
 */
const AUTO_WINDOW_ARRIVE_BY_DESIRED_BUFFER = 5 * MINUTE
const MANUAL_WINDOW_ARRIVE_BY_DESIRED_BUFFER = 30 * MINUTE
const logger = Logger.build('RequestConstraintsBuilder')

/**
 * Derives a request's time windows from what the rider asked for and from how the service sets
 * them. Before a match the search says how far they reach, afterwards what was accepted.
 */
export const RequestConstraintsBuilder = {
  AUTO_WINDOW_ARRIVE_BY_DESIRED_BUFFER,
  MANUAL_WINDOW_ARRIVE_BY_DESIRED_BUFFER,
  logger,

  /** `isWalkIncluded`: the requested pickup already counts the rider's walk to it. */
  buildForUnmatched(
    desired: SearchedTime,
    request: UnmatchedRequest,
    service: ServiceSettings,
    estimate: EstimateContext,
    isWalkIncluded: boolean,
    flexWindowType: ScheduledRequestFlexWindowType,
    usesV2Windows: boolean,
    usesV2RecurringWindows: boolean,
  ): RequestConstraints {
    switch (desired.intentType) {
      case RequestIntentType.LeaveAt:
        return RequestConstraintsBuilder.buildForLeaveAtUnmatched(
          desired,
          request,
          estimate,
          isWalkIncluded,
          flexWindowType,
        )
      case RequestIntentType.ArriveBy:
        return RequestConstraintsBuilder.buildForArriveByUnmatched(
          desired,
          request,
          service,
          estimate.maxDropoffWalkingDuration,
          flexWindowType,
          usesV2Windows,
          usesV2RecurringWindows,
        )
    }
  },

  buildForMatched(
    desired: BookedTime,
    request: MatchedRequest,
    service: ServiceSettings,
    usesV2Windows: boolean,
    usesV2RecurringWindows: boolean,
  ): RequestConstraints {
    switch (desired.intentType) {
      case RequestIntentType.LeaveAt:
        return RequestConstraintsBuilder.buildForLeaveAtMatched(desired, request, service)
      case RequestIntentType.ArriveBy:
        return RequestConstraintsBuilder.buildForArriveByMatched(
          desired,
          request,
          service,
          usesV2Windows,
          usesV2RecurringWindows,
        )
    }
  },

  buildForLeaveAtUnmatched(
    { requestedPickupTs, searchFlexBackward, searchFlexForward }: LeaveAt<SearchedTime>,
    request: UnmatchedRequest,
    { estimateCreatedTs, maxPickupWalkingDuration }: EstimateContext,
    isWalkIncluded: boolean,
    flexWindowType: ScheduledRequestFlexWindowType,
  ): RequestConstraints {
    // Both ends of the window are measured from this value, so when it is raised the window moves
    // as a whole and keeps its width.
    const desired = RequestConstraintsBuilder.getDesiredPickupTsForLeaveAtUnmatched(
      requestedPickupTs,
      flexWindowType,
      isWalkIncluded,
      estimateCreatedTs,
      maxPickupWalkingDuration,
    )
    return {
      type: IRequestConstraintsType.WithPickupWindow,
      pickupWindow: {
        min: desired - searchFlexBackward,
        desired,
        max: desired + searchFlexForward,
      },
      dropoffWindow: null,
      maxTimeInVehicle: allowTimeInVehicleBeforeMatch(request),
    }
  },

  /** Automatic windows never ask a rider to be there before the walk from now is done. */
  getDesiredPickupTsForLeaveAtUnmatched(
    requestedPickupTs: number,
    flexWindowType: ScheduledRequestFlexWindowType,
    isWalkIncluded: boolean,
    estimateCreatedTs: number,
    walkingDuration: number,
  ): number {
    // Adds the walk just once: a requested time that already counts it must not be delayed again.
    const pickupTs = isWalkIncluded ? requestedPickupTs : requestedPickupTs + walkingDuration
    // With an estimate created at 1,000, a walk of 300 and a requested pickup of 1,100 that
    // includes the walk, automatic windows give 1,300, while manual ones with negotiation keep
    // 1,100.
    return flexWindowType === ScheduledRequestFlexWindowType.ManualWithNegotiation
      ? pickupTs
      : Math.max(estimateCreatedTs + walkingDuration, pickupTs)
  },

  buildForArriveByUnmatched(
    desired: ArriveBy<SearchedTime>,
    request: UnmatchedRequest,
    service: ServiceSettings,
    walkingDuration: number,
    flexWindowType: ScheduledRequestFlexWindowType,
    usesV2Windows: boolean,
    usesV2RecurringWindows: boolean,
  ): RequestConstraints {
    const { searchFlexBackward, searchFlexForward } = desired
    // The last drop-off from which the rider can still walk to the destination in time.
    const latest = desired.requestedDropoffTs - walkingDuration
    // For a requested drop-off at 10,000, a walk of 300 and a backward flex of 900, `latest` is
    // 9,700 and the window starts at 8,800. The automatic buffer of five minutes puts the desired
    // time at 9,400; the manual one is cut to 900 and puts it at the start.
    const buffer = getDesiredBuffer(flexWindowType, searchFlexBackward)
    // An absent flag counts as not recurring. The result selects which of the two V2 flags applies
    // and, for windows of the first form, which buffer of the service is used.
    const isRecurring = Boolean(request.isRecurring)
    return buildForArriveBy(
      {
        dropoffWindow: {
          min: latest - searchFlexBackward,
          desired: latest - buffer,
          max: latest + searchFlexForward,
        },
        latestDropoffTs: latest,
        flexBackward: searchFlexBackward,
        isRecurring,
        usesV2Windows: isRecurring ? usesV2RecurringWindows : usesV2Windows,
        pickup: desired,
      },
      request,
      service,
      logger,
    )
  },

  buildForLeaveAtMatched(
    { endpoint, requestedPickupTs }: LeaveAt<BookedTime>,
    request: MatchedRequest,
    service: ServiceSettings,
  ): RequestConstraints {
    // Recurring requests hold to the requested time whatever the endpoint; others do so only if
    // they were scheduled under guaranteed windows.
    const isAsRequested =
      RequestSemantics.isRecurringRequest(request) ||
      (endpoint === MatchingEndpoint.Scheduled && usesGuaranteedWindows(service))
    const isForNow =
      endpoint === MatchingEndpoint.NextAvailable && service.buildNextAvailableRequestsForNow

    // The initial scheduled time is demanded only in the branch that uses it, so a request held to
    // its requested time may lack one without an error.
    const latest = isAsRequested
      ? requestedPickupTs
      : RequestConstraintsBuilder.assertInitialScheduledTs(
          request.initialScheduledPickupTs,
          request.id,
        )
    // For such requests the window stretches instead of moving: the start and the desired time
    // follow the request, the end follows the schedule. Requested at 1,000, first scheduled at
    // 1,600, with flexes of 0 and 300, the window runs from 1,000 to 1,900; without the setting it
    // would start at 1,600.
    const desired = isForNow ? requestedPickupTs : latest
    return {
      type: IRequestConstraintsType.WithPickupWindow,
      pickupWindow: {
        min: desired - request.acceptedFlexBackward,
        desired,
        max: latest + request.acceptedFlexForward,
      },
      dropoffWindow: null,
      maxTimeInVehicle: allowTimeInVehicle(request),
    }
  },

  buildForArriveByMatched(
    { requestedDropoffTs }: ArriveBy<BookedTime>,
    request: MatchedRequest,
    service: ServiceSettings,
    usesV2Windows: boolean,
    usesV2RecurringWindows: boolean,
  ): RequestConstraints {
    const { acceptedFlexBackward, acceptedFlexForward } = request
    const isRecurring = RequestSemantics.isRecurringRequest(request)
    // Unlike for leave-at, the endpoint plays no part here.
    const isAsRequested = usesGuaranteedWindows(service) || isRecurring
    const anchor = isAsRequested
      ? requestedDropoffTs
      : RequestConstraintsBuilder.assertInitialScheduledTs(
          request.initialScheduledDropoffTs,
          request.id,
        )
    // Only a requested time is a deadline to stay ahead of, so only then does the desired time lie
    // before the anchor. An initially scheduled drop-off is itself the desired time.
    const buffer = isAsRequested
      ? getDesiredBuffer(service.scheduledRequestFlexWindowType, acceptedFlexBackward)
      : 0
    // The pickup settings come from the booked request here, whereas before the match they come
    // from the search. No walking time is taken off the anchor.
    return buildForArriveBy(
      {
        dropoffWindow: {
          min: anchor - acceptedFlexBackward,
          desired: anchor - buffer,
          max: anchor + acceptedFlexForward,
        },
        latestDropoffTs: anchor,
        flexBackward: acceptedFlexBackward,
        isRecurring,
        usesV2Windows: isRecurring ? usesV2RecurringWindows : usesV2Windows,
        pickup: request,
      },
      request,
      service,
      logger,
    )
  },

  buildForArriveByWithTwoWindowsV2,
  buildForArriveByWithTwoWindowsLegacy,

  assertInitialScheduledTs(ts: number | null | undefined, requestId: string): number {
    // Tests the type, not truthiness, so a timestamp of 0 passes while null and undefined throw.
    if (typeof ts === 'number') return ts
    throw new InternalServerError(
      'Building matched constraints without initial scheduled timestamp',
      { requestId },
    )
  },
}

/** How long before the latest drop-off the rider would like to arrive. */
function getDesiredBuffer(
  flexWindowType: ScheduledRequestFlexWindowType,
  flexBackward: number,
): number {
  const isManual = flexWindowType === ScheduledRequestFlexWindowType.ManualWithNegotiation
  const buffer = isManual
    ? MANUAL_WINDOW_ARRIVE_BY_DESIRED_BUFFER
    : AUTO_WINDOW_ARRIVE_BY_DESIRED_BUFFER
  // The window starts `flexBackward` before the same anchor, so this cap keeps the desired time
  // from falling before the start. With a flex of 120 seconds even the automatic buffer shrinks to
  // 120.
  return Math.min(buffer, flexBackward)
}
