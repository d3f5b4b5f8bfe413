import type { Request } from '@quillon/api-client/records/request'
import { FleetType } from '@quillon/api-client/vocabulary/fleet'
import { MINUTE } from '@quillon/time/units'

import {
  ACTIVE_REQUEST_BOUNDARY_FROM_NOW,
  ONGOING_REQUEST_STATUS,
  PRE_PICKUP_REQUEST_STATUSES,
} from './requestStatus'

/** How close the vehicle is when it may see where the rider waits. */
const locationSharingMinutes = 5

type PickupTimes = Pick<
  Request,
  'matchedPickupWindow' | 'scheduledPickupTs' | 'estimatedPickupTime' | 'requestedPickupTs'
>

/** The earliest time at which the vehicle may come; without one, the time that was asked for. */
function getEarliestPickupTs(request: PickupTimes): number {
  const { matchedPickupWindow, scheduledPickupTs, estimatedPickupTime } = request
  const known = [matchedPickupWindow?.min, scheduledPickupTs, estimatedPickupTime?.ts].filter(
    (ts): ts is number => typeof ts === 'number' && ts > 0,
  )
  return known.length > 0 ? Math.min(...known) : request.requestedPickupTs
}

/** Whether a ride is under way or close. A late one stays active until it ends. */
export function isActiveRequest(
  request: PickupTimes & Pick<Request, 'status'>,
  nowTs: number,
): boolean {
  return (
    ONGOING_REQUEST_STATUS.includes(request.status) &&
    getEarliestPickupTs(request) <= nowTs + ACTIVE_REQUEST_BOUNDARY_FROM_NOW
  )
}

/** Whether the driver may see the position of the signed-in rider, who waits for the vehicle. */
export function isWithinLocationSharingThreshold(
  {
    status,
    pickupEta,
    fleet,
    riderId,
  }: Pick<Request, 'status' | 'pickupEta' | 'fleet' | 'riderId'>,
  nowTs: number,
  signedInRiderId: string | undefined,
): boolean {
  if (pickupEta === null) return false
  const minutes = Math.trunc((pickupEta - nowTs) / MINUTE)
  return (
    minutes >= 0 &&
    minutes <= locationSharingMinutes &&
    PRE_PICKUP_REQUEST_STATUSES.includes(status) &&
    fleet?.type !== FleetType.External &&
    (!riderId || riderId === signedInRiderId)
  )
}
