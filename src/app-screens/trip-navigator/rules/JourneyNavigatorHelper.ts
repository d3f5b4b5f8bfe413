import { RequestStatus } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

import { isFixedLeg, isOnDemandLeg, isWalkingLeg } from '@/app-screens/booked-trips/rules/legKinds'
import type { TimelineLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'

type Span = { start?: number | null; end?: number | null }

/** What has happened counts more than what is expected, and that more than what was planned. */
function getVehicleSpan(leg: TimelineLeg): Span {
  if (isWalkingLeg(leg)) return {}
  if (!isOnDemandLeg(leg)) return { start: leg.startTs, end: leg.endTs }
  return {
    start:
      leg.pickupCompletedTs ??
      leg.pickupArrivedTs ??
      leg.pickupEta ??
      leg.scheduledPickupTs ??
      leg.requestedPickupTs,
    end:
      leg.dropoffCompletedTs ??
      leg.dropoffArrivedTs ??
      // Whoever is still on board at the expected time is late, not there.
      (leg.status === RequestStatus.InProgress
        ? Infinity
        : (leg.dropoffEta ?? leg.scheduledDropoffTs ?? leg.requestedDropoffTs)),
  }
}

/** A walk fills the time between two vehicles; the first has no beginning, the last no end. */
function getSpan(legs: readonly TimelineLeg[], index: number): Span {
  const leg = legs[index]!
  if (!isWalkingLeg(leg)) return getVehicleSpan(leg)
  const previous = legs[index - 1]
  const next = legs[index + 1]
  return {
    start: previous ? getVehicleSpan(previous).end : -Infinity,
    end: next ? getVehicleSpan(next).start : Infinity,
  }
}

const isCompleted = (leg: TimelineLeg) =>
  isOnDemandLeg(leg) && leg.status === RequestStatus.Completed

/** Which leg of a trip counts now, and how long its vehicle waits for the rider. */
export const JourneyNavigatorHelper = {
  isFixedLeg,
  isOnDemandLeg,
  isWalkingLeg,

  /** Between two legs the next one counts, after the trip the last. */
  getCurrentLegIndex(legs: readonly TimelineLeg[]): number | undefined {
    if (legs.length === 0) return undefined
    const nowTs = Time.getNowTs()
    const current = legs.findIndex((leg, index) => {
      const { start, end } = getSpan(legs, index)
      return !isCompleted(leg) && start && end && start <= nowTs && nowTs <= end
    })
    if (current >= 0) return current
    const next = legs.findIndex((leg, index) => {
      const { end } = getSpan(legs, index)
      return !isCompleted(leg) && !(end && end < nowTs)
    })
    return next >= 0 ? next : legs.length - 1
  },

  /** A vehicle that comes early waits from the time on that was promised. */
  getDriverPickupArrivalTimestamp: (arrivedTs?: number | null, windowStartTs?: number | null) =>
    Math.max(arrivedTs ?? 0, windowStartTs ?? 0),

  /** Below zero once the time is up. */
  getFleetWaitTime(waitStartTs: number, thresholdSeconds?: number | null) {
    if (!thresholdSeconds) return { minutes: 0, seconds: 0 }
    const remaining = thresholdSeconds - (Time.getNowTs() - waitStartTs)
    return { minutes: Math.floor(remaining / MINUTE), seconds: remaining % MINUTE }
  },
}
