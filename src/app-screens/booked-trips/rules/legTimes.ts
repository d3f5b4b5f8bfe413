import type { MatchedPickupWindow, Request } from '@quillon/api-client/records/request'
import { RequestStatus } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'

import { formatSecondsRange } from '@/app-screens/plan-trip/rules/rideDurations'

import { ACTIVE_REQUEST_BOUNDARY_FROM_NOW } from './requestStatus'
import type { OnDemandLeg } from './TimelineJourney'

/* Which of a ride's many times riders are told. */

type TripEnd = 'Pickup' | 'Dropoff'
type RideTimes = Pick<
  Request,
  | `${Lowercase<TripEnd>}CompletedTs`
  | `scheduled${TripEnd}Ts`
  | `requested${TripEnd}Ts`
  | `estimated${TripEnd}Time`
  | `matched${TripEnd}Window`
>

/** Once it has happened, the time at which it did. */
export function getTimestamp(end: TripEnd, leg: RideTimes, prefersScheduled = false): number {
  const completedTs = end === 'Pickup' ? leg.pickupCompletedTs : leg.dropoffCompletedTs
  const scheduledTs = leg[`scheduled${end}Ts`]
  if (completedTs) return completedTs
  if (prefersScheduled && scheduledTs) return scheduledTs
  return (
    leg[`estimated${end}Time`]?.ts ??
    scheduledTs ??
    leg[`matched${end}Window`]?.desired ??
    leg[`requested${end}Ts`]
  )
}

/** Null when the time is exact. */
export function getWindow(end: TripEnd, leg: RideTimes): MatchedPickupWindow | null {
  const estimated = leg[`estimated${end}Time`]
  const window = estimated
    ? { min: estimated.minTs, desired: estimated.ts, max: estimated.maxTs }
    : leg[`matched${end}Window`]
  return window && window.min !== window.max ? window : null
}

/** The pickup is still too far ahead for its time to be fixed. */
export function getIsScheduled(leg: OnDemandLeg): boolean {
  if (leg.pickupCompletedTs) return false
  const pickupTs =
    leg.matchedPickupWindow?.min ??
    leg.estimatedPickupTime?.minTs ??
    leg.pickupEta ??
    leg.scheduledPickupTs ??
    leg.requestedPickupTs
  return pickupTs > Time.getNowTs() + ACTIVE_REQUEST_BOUNDARY_FROM_NOW
}

type Window = Pick<MatchedPickupWindow, 'min' | 'max'> | null

export const getTravelDuration = (
  pickupTs: number,
  dropoffTs: number,
  pickupWindow?: Window,
  dropoffWindow?: Window,
): string =>
  formatSecondsRange(
    (dropoffWindow?.min ?? dropoffTs) - (pickupWindow?.min ?? pickupTs),
    (dropoffWindow?.max ?? dropoffTs) - (pickupWindow?.max ?? pickupTs),
  )

/** Of several, the last cancellation counts. */
export function getCancelledTs({
  status,
  statusChanges,
  updatedAt,
}: Pick<Request, 'status' | 'statusChanges' | 'updatedAt'>): number | null {
  if (status !== RequestStatus.Cancelled) return null
  const change = statusChanges.findLast((entry) => entry.status === RequestStatus.Cancelled)
  return change?.ts || updatedAt
}
