import { RequestStatus } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

import { getCancellationReason } from '@/app-screens/booked-trips/rules/cancellationReasons'
import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { st } from '@/locales'

import {
  DRIVER_ARRIVAL_TIME_THRESHOLD_SECONDS,
  getSecondsSince,
  isWaitTimed,
} from './OnDemandLegHelper'

type DepartureStatus = { title: string; isFleetWaitTimer?: boolean }

const texts = () => st.screens.journey.journeyNavigator

function getCancelledTitle({ cancellationDetails }: OnDemandLeg): string {
  const reason = getCancellationReason(cancellationDetails?.reason)
  const { cancelledByDriver, cancelledByDriverWithReason } = texts()
  return reason.trim() ? cancelledByDriverWithReason({ reason }) : cancelledByDriver()
}

function getApproachTitle(pickupEta: number): string {
  const seconds = pickupEta - Time.getNowTs()
  return seconds <= DRIVER_ARRIVAL_TIME_THRESHOLD_SECONDS
    ? texts().vehicleArrivingSoon()
    : texts().vehicleArrivesIn({ minutes: Math.trunc(seconds / MINUTE) })
}

/** What a rider who still walks to the pickup is told of the vehicle; nothing while that isn't known. */
export function getOnDemandLegDepartureStatus(leg: OnDemandLeg): DepartureStatus | undefined {
  const { status, pickupArrivedTs, pickupCompletedTs, pickupEta } = leg
  if (status === RequestStatus.Cancelled) return { title: getCancelledTitle(leg) }
  if (!pickupArrivedTs) {
    if (status === RequestStatus.Arriving) return { title: texts().vehicleArrivingSoon() }
    return pickupEta ? { title: getApproachTitle(pickupEta) } : undefined
  }
  if (pickupCompletedTs) return undefined

  const seconds = getSecondsSince(pickupArrivedTs)
  const isFresh = seconds <= DRIVER_ARRIVAL_TIME_THRESHOLD_SECONDS
  const { justArrived, arrivedMinutesAgo } = texts()
  return {
    title: isFresh
      ? justArrived()
      : arrivedMinutesAgo({ arrivalTime: Math.trunc(seconds / MINUTE) }),
    isFleetWaitTimer: isWaitTimed(leg),
  }
}
