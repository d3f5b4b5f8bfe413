/*
 * Answers when a pickup or drop-off can take place at the earliest, at the latest or ideally,
 * whichever windows the constraints have. A window for the asked end is used directly; if it is
 * missing, the time is derived from the other window and a ride duration. `toValidConstraints`
 * ensures that at least one window exists, and that a single one comes with a maximum time in the
 * vehicle, which is what these derivations need.
 */
import { UnexpectedError } from '@quillon/error-types/serverErrors'

import type { RequestConstraints } from './requestConstraints'
import { IRequestConstraintsType, type TimeWindow } from '../../constraint'
import { RequestSemantics } from '../request/RequestSemantics'

/** What scheduling asks of any constraints. Times are Unix seconds, durations seconds. */
export const RequestConstraintUtils = {
  // Counts the longest allowed ride back from the earliest drop-off: with 10,000 and a maximum of
  // 1,200 the pickup can be at 8,800.
  getEarliestSchedulablePickupTs: (constraints: RequestConstraints): number =>
    constraints.pickupWindow
      ? constraints.pickupWindow.min
      : constraints.dropoffWindow.min - constraints.maxTimeInVehicle,

  getLatestSchedulablePickupTs: (constraints: RequestConstraints, rideDuration: number): number =>
    constraints.pickupWindow
      ? constraints.pickupWindow.max
      : constraints.dropoffWindow.max - rideDuration,

  getEarliestSchedulableDropoffTs: (
    constraints: RequestConstraints,
    rideDuration: number,
    pickupTs?: number,
  ): number =>
    constraints.dropoffWindow
      ? constraints.dropoffWindow.min
      : (pickupTs ?? constraints.pickupWindow.min) + rideDuration,

  // A pickup later than its window pushes the limit back, an earlier one does not tighten it. With
  // a window up to 5,000 and a maximum of 1,200 the limit is 6,200; a pickup at 5,300 makes it
  // 6,500.
  getLatestSchedulableDropoffTs: (constraints: RequestConstraints, pickupTs = 0): number =>
    constraints.dropoffWindow
      ? constraints.dropoffWindow.max
      : Math.max(pickupTs, constraints.pickupWindow.max) + constraints.maxTimeInVehicle,

  getDesiredPickupTs: (constraints: RequestConstraints, rideDuration: number): number =>
    constraints.pickupWindow
      ? constraints.pickupWindow.desired
      : constraints.dropoffWindow.desired - rideDuration,

  /** The first form of two windows bounds the ride by the windows alone. */
  getMaxTimeInVehicle(
    constraints: RequestConstraints,
    request: { recurrenceId?: string | null },
    usesV2Windows: boolean,
    usesV2RecurringWindows: boolean,
  ): number | null {
    const { type, maxTimeInVehicle = null } = constraints
    // The flags matter for two windows only; with a single window the maximum is needed to bound
    // the other end.
    if (type !== IRequestConstraintsType.WithTwoWindows) return maxTimeInVehicle
    const isRecurring = RequestSemantics.isRecurringRequest(request)
    return (isRecurring ? usesV2RecurringWindows : usesV2Windows) ? maxTimeInVehicle : null
  },

  toValidConstraints(
    pickupWindow: TimeWindow | null,
    dropoffWindow: TimeWindow | null,
    maxTimeInVehicle: number | null,
  ): RequestConstraints {
    // Must come first, because the checks below look at one window each and would drop the other.
    // Two windows are also valid without a maximum.
    if (pickupWindow && dropoffWindow) {
      const type = IRequestConstraintsType.WithTwoWindows
      return { type, pickupWindow, dropoffWindow, maxTimeInVehicle }
    }
    // Compares with null so that a maximum of 0 still counts as given.
    if (pickupWindow && maxTimeInVehicle !== null) {
      const type = IRequestConstraintsType.WithPickupWindow
      return { type, pickupWindow, dropoffWindow: null, maxTimeInVehicle }
    }
    if (dropoffWindow && maxTimeInVehicle !== null) {
      const type = IRequestConstraintsType.WithDropoffWindow
      return { type, pickupWindow: null, dropoffWindow, maxTimeInVehicle }
    }
    throw new UnexpectedError('Invalid request constraints', {
      pickupWindow,
      dropoffWindow,
      maxTimeInVehicle,
    })
  },
}
