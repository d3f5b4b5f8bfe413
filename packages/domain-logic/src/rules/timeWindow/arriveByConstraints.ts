import type { PackageLogger } from '@quillon/logging/Logger'

import type { ArriveByPickup, ServiceSettings } from './constraintInputs'
import {
  allowTimeInVehicle,
  type RequestConstraints,
  type RideDurations,
} from './requestConstraints'
import { IRequestConstraintsType, type TimeWindow } from '../../constraint'
import { ArriveByPickupConstraintType } from '../../service'
import { BoardingTimeCalculator, type BoardingRequest } from '../request/BoardingTimeCalculator'

type ArriveByWindow = {
  dropoffWindow: TimeWindow
  latestDropoffTs: number
  flexBackward: number
  isRecurring: boolean
  /** The second form plans back from the middle of the drop-off window, the first from its end. */
  usesV2Windows: boolean
  pickup: ArriveByPickup
}

/** Bounds the pickup by the detour alone, or by a window of its own. */
export function buildForArriveBy(
  window: ArriveByWindow,
  request: RideDurations & BoardingRequest,
  service: ServiceSettings,
  logger: PackageLogger,
): RequestConstraints {
  const { dropoffWindow, pickup } = window
  const maxTimeInVehicle = allowTimeInVehicle(request)
  switch (pickup.arriveByPickupConstraintType ?? ArriveByPickupConstraintType.Detour) {
    case ArriveByPickupConstraintType.Detour:
      return {
        type: IRequestConstraintsType.WithDropoffWindow,
        pickupWindow: null,
        dropoffWindow,
        maxTimeInVehicle,
      }
    case ArriveByPickupConstraintType.Window: {
      const boardingTime = BoardingTimeCalculator.evaluateRequestBoardingTime(
        service,
        request,
        logger,
      )
      return {
        type: IRequestConstraintsType.WithTwoWindows,
        ...buildTwoWindows(window, request, service, boardingTime),
        maxTimeInVehicle,
      }
    }
  }
}

function buildTwoWindows(
  window: ArriveByWindow,
  { travelDuration, travelDurationFlexibility }: RideDurations,
  { arriveByWindowsBuffer, recurringTripArriveByWindowsBuffer }: ServiceSettings,
  boardingTime: number,
) {
  const { dropoffWindow, latestDropoffTs, flexBackward, isRecurring, usesV2Windows } = window
  const middle = Math.round((dropoffWindow.min + dropoffWindow.max) / 2)
  const reach = Math.min(window.pickup.arriveByPickupConstraintFlex ?? Infinity, flexBackward)
  const rideAndBoarding = travelDuration + 2 * boardingTime
  const buffer = isRecurring ? recurringTripArriveByWindowsBuffer : arriveByWindowsBuffer
  const earliest = usesV2Windows
    ? middle - rideAndBoarding - travelDurationFlexibility
    : latestDropoffTs - rideAndBoarding - buffer - reach
  return {
    pickupWindow: { min: earliest, desired: earliest, max: earliest + reach },
    dropoffWindow: { ...dropoffWindow, desired: middle },
  }
}
