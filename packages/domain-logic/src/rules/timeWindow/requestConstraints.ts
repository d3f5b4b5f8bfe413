import { IRequestConstraintsType, type TimeWindow } from '../../constraint'
import { FlagDownConstants } from '../../flagDown'
import { RequestSemantics } from '../request/RequestSemantics'

/** When a request may be picked up and dropped off, and how long it may take in between. */
export type RequestConstraints =
  | {
      type: typeof IRequestConstraintsType.WithPickupWindow
      pickupWindow: TimeWindow
      dropoffWindow: null
      maxTimeInVehicle: number
    }
  | {
      type: typeof IRequestConstraintsType.WithDropoffWindow
      pickupWindow: null
      dropoffWindow: TimeWindow
      maxTimeInVehicle: number
    }
  | {
      type: typeof IRequestConstraintsType.WithTwoWindows
      pickupWindow: TimeWindow
      dropoffWindow: TimeWindow
      /** Binds under the second form of two windows only: see `getMaxTimeInVehicle`. */
      maxTimeInVehicle?: number | null
    }

/** Seconds: the direct ride, and the detour that it allows. */
export type RideDurations = { travelDuration: number; travelDurationFlexibility: number }

export const allowTimeInVehicle = (ride: RideDurations) =>
  ride.travelDuration + ride.travelDurationFlexibility

/** The vehicle that a rider flagged down has its own way to go, so nearly any detour will do. */
export function allowTimeInVehicleBeforeMatch(
  request: RideDurations & { flagDownDutyId?: string | null },
): number {
  return RequestSemantics.isFlagDownRequest(request)
    ? request.travelDuration + FlagDownConstants.FLAG_DOWN_PRE_MATCH_TRAVEL_DURATION_FLEXIBILITY
    : allowTimeInVehicle(request)
}
