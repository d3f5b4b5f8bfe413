import { RequestCancelledBy } from '@quillon/api-client/vocabulary/cancellation'
import { MINUTE } from '@quillon/time/units'

import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { st } from '@/locales'

import { formatCountdownTime } from './formatCountdownTime'
import { JourneyNavigatorHelper } from './JourneyNavigatorHelper'
import { getWaitStartTs, OnDemandLegHelper } from './OnDemandLegHelper'

type TimeLeft = { minutes: number; seconds: number }

/** How the time to board is told: its last minute in seconds. */
export function getBoardingWords({ minutes, seconds }: TimeLeft) {
  const { vehicleArrivedMinutes, vehicleArrivedSeconds } = st.screens.journey.journeyNavigator
  return minutes > 0
    ? { words: vehicleArrivedMinutes, time: formatCountdownTime(minutes * MINUTE + seconds) }
    : { words: vehicleArrivedSeconds, time: String(seconds) }
}

/**
 * What to say to somebody who doesn't see the ride's page. Another state is news; how long a vehicle
 * has been waiting isn't, and of the time to board only its start and its last minute are.
 */
export function getRideNews(leg: OnDemandLeg): { state: string; text: string } {
  // Who has cancelled it themselves mustn't hear that the driver did.
  if (leg.cancellationDetails?.cancelledBy === RequestCancelledBy.Rider) {
    return { state: 'cancelled', text: st.enums.requestStatus.cancelled() }
  }
  const { title, isFleetWaitTimer } = OnDemandLegHelper.getOnDemandRideStatus(leg)
  if (isFleetWaitTimer) {
    const threshold = leg.fleet?.driverWaitTimeThreshold
    const timeLeft = JourneyNavigatorHelper.getFleetWaitTime(getWaitStartTs(leg), threshold)
    const { words, time } = getBoardingWords(timeLeft)
    return { state: timeLeft.minutes > 0 ? 'boarding' : 'last minute', text: words({ time }) }
  }
  const isWaiting = leg.pickupArrivedTs && !leg.pickupCompletedTs
  return { state: isWaiting ? 'waiting' : title, text: title }
}
