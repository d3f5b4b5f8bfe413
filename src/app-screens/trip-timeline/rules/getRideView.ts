import { RequestStatus } from '@quillon/domain-logic/request'

import { getIsScheduled, getTimestamp, getWindow } from '@/app-screens/booked-trips/rules/legTimes'
import {
  INACTIVE_REQUEST_STATUSES,
  ONGOING_REQUEST_STATUS,
} from '@/app-screens/booked-trips/rules/requestStatus'
import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import type { PartiallyStoredService } from '@/app-screens/plan-trip/rules/bookableServices'

/** Which of a ride's times and people are shown now, as its service wants it. */
export function getRideView(leg: OnDemandLeg, service: PartiallyStoredService | undefined) {
  const isInactive = INACTIVE_REQUEST_STATUSES.includes(leg.status)
  const isOngoing = !isInactive && ONGOING_REQUEST_STATUS.includes(leg.status)
  const isScheduled = !isInactive && getIsScheduled(leg)
  const pickupTs = getTimestamp('Pickup', leg, isScheduled)
  const isLaterThanAsked = pickupTs > leg.requestedPickupTs

  const showsWindows =
    Boolean(service?.showPickupDropoffWindows) &&
    !isInactive &&
    leg.status !== RequestStatus.InProgress
  /** The exact time isn't fixed yet, so that the window is what counts. */
  const isPendingWindow = showsWindows && isOngoing && (isScheduled || isLaterThanAsked)

  return {
    isInactive,
    isOngoing,
    pickupTs,
    dropoffTs: getTimestamp('Dropoff', leg, isScheduled),
    pickupWindow: getWindow('Pickup', leg),
    dropoffWindow: getWindow('Dropoff', leg),
    showsWindows,
    isPendingWindow,
    showsPickupTime: !isPendingWindow || isLaterThanAsked,
    showsDriver: service?.showDriverProfileToRiders ?? leg.isExternallyDispatched ?? false,
  }
}

export type RideView = ReturnType<typeof getRideView>
