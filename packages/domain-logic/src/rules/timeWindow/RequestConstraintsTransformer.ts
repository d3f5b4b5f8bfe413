/*
 * Rebuilds constraints from stored windows, for matched requests as they are and for unmatched
 * ones relative to the current time. Both paths go through `toValidConstraints`, which throws if
 * the windows and the maximum do not form a valid combination. Only unmatched requests with
 * nothing but a pickup window are then adjusted.
 */
import {
  allowTimeInVehicle,
  allowTimeInVehicleBeforeMatch,
  type RequestConstraints,
  type RideDurations,
} from './requestConstraints'
import { RequestConstraintUtils } from './RequestConstraintUtils'
import { IRequestConstraintsType, type TimeWindow } from '../../constraint'

type MatchedRequest = RideDurations & {
  matchedPickupWindow: TimeWindow | null
  matchedDropoffWindow: TimeWindow | null
}

type UnmatchedRequest = RideDurations & {
  flagDownDutyId?: string | null
  unmatchedPickupWindow: TimeWindow | null
  unmatchedDropoffWindow: TimeWindow | null
}

/** Turns the windows that a request has stored back into constraints. */
export const RequestConstraintsTransformer = {
  transformForMatched(request: MatchedRequest): RequestConstraints {
    return RequestConstraintUtils.toValidConstraints(
      request.matchedPickupWindow,
      request.matchedDropoffWindow,
      allowTimeInVehicle(request),
    )
  },

  transformForUnmatched(request: UnmatchedRequest, now: number): RequestConstraints {
    const constraints = RequestConstraintUtils.toValidConstraints(
      request.unmatchedPickupWindow,
      request.unmatchedDropoffWindow,
      allowTimeInVehicle(request),
    )
    // Constraints with a drop-off window stay as stored, even when their times have passed.
    return constraints.type === IRequestConstraintsType.WithPickupWindow
      ? RequestConstraintsTransformer.shiftForUnmatchedLeaveAt(constraints, request, now)
      : constraints
  },

  /** A desired pickup that has passed moves to now, and the whole window with it. */
  shiftForUnmatchedLeaveAt(
    { pickupWindow }: { pickupWindow: TimeWindow },
    request: UnmatchedRequest,
    now: number,
  ): RequestConstraints {
    // Never negative, so a pickup still ahead is not pulled forward. With a window of 900, 1,000
    // and 1,600 and now at 1,300, the shift is 300 and gives 1,200, 1,300 and 1,900.
    const shift = Math.max(now - pickupWindow.desired, 0)
    // The maximum is taken anew from the rule for the time before a match, even when the shift is
    // 0.
    return {
      type: IRequestConstraintsType.WithPickupWindow,
      pickupWindow: {
        min: pickupWindow.min + shift,
        desired: pickupWindow.desired + shift,
        max: pickupWindow.max + shift,
      },
      dropoffWindow: null,
      maxTimeInVehicle: allowTimeInVehicleBeforeMatch(request),
    }
  },
}
