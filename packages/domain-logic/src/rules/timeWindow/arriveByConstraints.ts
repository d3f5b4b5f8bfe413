/*
 * Completes the constraints of an arrive-by request whose drop-off window is already known.
 * Depending on the pickup settings, the ride is bounded by a maximum time in the vehicle alone or
 * also by a pickup window, planned back from the drop-off in one of two forms. Both forms end in
 * `buildTwoWindows`, which sets the desired times anew.
 */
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
  { dropoffWindow, latestDropoffTs, flexBackward, isRecurring, ...window }: ArriveByWindow,
  request: RideDurations & BoardingRequest,
  service: ServiceSettings,
  logger: PackageLogger,
): RequestConstraints {
  // `window` is the rest of the first parameter, here `usesV2Windows` and `pickup`, not the
  // browser global.
  const { arriveByPickupConstraintType, arriveByPickupConstraintFlex } = window.pickup
  switch (arriveByPickupConstraintType ?? ArriveByPickupConstraintType.Detour) {
    case ArriveByPickupConstraintType.Detour:
      return {
        type: IRequestConstraintsType.WithDropoffWindow,
        pickupWindow: null,
        dropoffWindow,
        maxTimeInVehicle: allowTimeInVehicle(request),
      }
    // The boarding time is evaluated only here, since the detour case has no use for it.
    case ArriveByPickupConstraintType.Window: {
      const { travelDuration, travelDurationFlexibility } = request
      const boardingTime = BoardingTimeCalculator.evaluateRequestBoardingTime(
        service,
        request,
        logger,
      )
      return window.usesV2Windows
        ? buildForArriveByWithTwoWindowsV2(
            dropoffWindow,
            travelDuration,
            travelDurationFlexibility,
            boardingTime,
            flexBackward,
            arriveByPickupConstraintFlex,
          )
        : buildForArriveByWithTwoWindowsLegacy(
            dropoffWindow,
            latestDropoffTs,
            travelDuration,
            travelDurationFlexibility,
            isRecurring
              ? service.recurringTripArriveByWindowsBuffer
              : service.arriveByWindowsBuffer,
            boardingTime,
            arriveByPickupConstraintFlex,
            flexBackward,
          )
    }
  }
}

/** The pickup may move only later than the time from which any allowed ride arrives in the middle. */
export function buildForArriveByWithTwoWindowsV2(
  dropoffWindow: TimeWindow,
  travelDuration: number,
  travelDurationFlexibility: number,
  boardingTime: number,
  flexBackward: number,
  pickupConstraintFlex?: number | null,
): RequestConstraints {
  const maxTimeInVehicle = travelDuration + travelDurationFlexibility
  // For a drop-off window from 9,000 to 9,600, a ride of 1,200 with 600 of flexibility and a
  // boarding time of 60, this is 9,300 - 1,800 - 120 = 7,380.
  const min = findMiddle(dropoffWindow) - maxTimeInVehicle - 2 * boardingTime
  // An absent pickup flex leaves `flexBackward` as the only limit, while 0 is a real value and
  // narrows the window to one moment. With a `flexBackward` of 900 the example ends at 8,280, with
  // a pickup flex of 300 at 7,680.
  const max = min + Math.min(pickupConstraintFlex ?? Infinity, flexBackward)
  return buildTwoWindows({ min, max }, dropoffWindow, maxTimeInVehicle)
}

/** The pickup may move only earlier than the last time from which the direct ride arrives. */
export function buildForArriveByWithTwoWindowsLegacy(
  dropoffWindow: TimeWindow,
  latestDropoffTs: number,
  travelDuration: number,
  travelDurationFlexibility: number,
  windowsBuffer: number,
  boardingTime: number,
  pickupConstraintFlex: number | null | undefined,
  flexBackward: number,
): RequestConstraints {
  // The flexibility of the ride is not subtracted here; it only enters the maximum time in the
  // vehicle. With a latest drop-off at 9,600, a ride of 1,200, a boarding time of 60 and a buffer
  // of 300, the pickup ends at 7,980.
  const max = latestDropoffTs - travelDuration - 2 * boardingTime - windowsBuffer
  const min = max - Math.min(pickupConstraintFlex ?? Infinity, flexBackward)
  return buildTwoWindows({ min, max }, dropoffWindow, travelDuration + travelDurationFlexibility)
}

function buildTwoWindows(
  pickup: { min: number; max: number },
  dropoffWindow: TimeWindow,
  maxTimeInVehicle: number,
): RequestConstraints {
  // `desired` follows the spread on purpose: the middle replaces the desired drop-off that the
  // caller derived from its buffer, while the bounds stay. The desired pickup is the earliest one.
  return {
    type: IRequestConstraintsType.WithTwoWindows,
    pickupWindow: { ...pickup, desired: pickup.min },
    dropoffWindow: { ...dropoffWindow, desired: findMiddle(dropoffWindow) },
    maxTimeInVehicle,
  }
}

/**
 * Rounds to keep whole seconds: 9,000 and 9,601 give 9,301.
 */
const findMiddle = ({ min, max }: TimeWindow) => Math.round((min + max) / 2)
