import { RequestStatus } from '@quillon/domain-logic/request'

import { isOnDemandLeg, isWalkingLeg } from '@/app-screens/booked-trips/rules/legKinds'
import { getIsScheduled, getTimestamp, getWindow } from '@/app-screens/booked-trips/rules/legTimes'
import {
  INACTIVE_REQUEST_STATUSES,
  ONGOING_REQUEST_STATUS,
} from '@/app-screens/booked-trips/rules/requestStatus'
import type { OnDemandLeg, TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import type { PartiallyStoredService } from '@/app-screens/plan-trip/rules/bookableServices'

/** How a service wants its rides to be shown. */
export type RideSettings = Partial<
  Pick<
    PartiallyStoredService,
    'description' | 'showPickupDropoffWindows' | 'showDriverProfileToRiders' | 'fareVisibleToRiders'
  >
>

/** When the services can't be read, riders see what the ride's own record tells. */
export const showAllOfRide: RideSettings = {
  showDriverProfileToRiders: true,
  fareVisibleToRiders: true,
}

/** Which of a ride's times and people are shown now, as its service wants it. */
export function getRideView(leg: OnDemandLeg, service: RideSettings | undefined) {
  const isInactive = INACTIVE_REQUEST_STATUSES.includes(leg.status)
  const isOngoing = !isInactive && ONGOING_REQUEST_STATUS.includes(leg.status)
  const isScheduled = !isInactive && getIsScheduled(leg)
  const pickupTs = getTimestamp('Pickup', leg, isScheduled)
  const isLaterThanAsked = pickupTs > leg.requestedPickupTs

  const showsWindows =
    (service?.showPickupDropoffWindows ?? leg.showPickupDropoffWindows) &&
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

/** When to set out: who walks to a ride is there when its window begins. */
export function getSetOutTs(
  { legs: [first, second], scheduledStartTs, scheduledMinStartTs }: TimelineJourney,
  services: ReadonlyMap<string, RideSettings>,
): number {
  if (!isWalkingLeg(first) || !isOnDemandLeg(second) || second.pickupCompletedTs) {
    return scheduledStartTs
  }
  const { showsWindows, pickupWindow } = getRideView(second, services.get(second.serviceId ?? ''))
  return showsWindows && pickupWindow ? scheduledMinStartTs : scheduledStartTs
}

export type RideView = ReturnType<typeof getRideView>
