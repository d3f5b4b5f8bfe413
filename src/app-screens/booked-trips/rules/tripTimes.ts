import type {
  MultimodalJourney,
  MultimodalJourneySummary,
} from '@quillon/api-client/records/journey'
import type {
  EstimatedRange,
  MatchedPickupWindow,
  Request,
} from '@quillon/api-client/records/request'
import { RequestIntentType } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'

import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { st } from '@/locales'

/** A booked trip: one on-demand ride, or a journey of several legs. */
export type BookedTrip = Request | MultimodalJourney

/** Lists tell less of a journey. */
export type ListedTrip = BookedTrip | MultimodalJourneySummary

export const isTripRequest = (trip: ListedTrip): trip is Request => 'estimateId' in trip

const format = (ts: number) => formatTimeAccordingToOrg({ value: ts })

const toRange = ({ min, desired, max }: MatchedPickupWindow): EstimatedRange => ({
  minTs: min,
  ts: desired,
  maxTs: max,
})

/** Without a live plan, a journey keeps the times of its booking. */
const getJourneyWindows = (journey: MultimodalJourneySummary) => ({
  pickupWindow: {
    minTs: journey.scheduledMinStartTs ?? journey.initialScheduledMinStartTs,
    ts: journey.scheduledStartTs ?? journey.initialScheduledStartTs,
    maxTs: journey.scheduledMaxStartTs ?? journey.initialScheduledMaxStartTs,
  },
  dropoffWindow: {
    minTs: journey.scheduledMinEndTs ?? journey.initialScheduledMinEndTs,
    ts: journey.scheduledEndTs ?? journey.initialScheduledEndTs,
    maxTs: journey.scheduledMaxEndTs ?? journey.initialScheduledMaxEndTs,
  },
})

export function getTripWindows(trip: ListedTrip): {
  pickupWindow: EstimatedRange
  dropoffWindow: EstimatedRange
} {
  if (!isTripRequest(trip)) return getJourneyWindows(trip)
  const { matchedPickupWindow, matchedDropoffWindow } = trip
  return {
    pickupWindow: matchedPickupWindow ? toRange(matchedPickupWindow) : trip.estimatedPickupTime,
    dropoffWindow: matchedDropoffWindow ? toRange(matchedDropoffWindow) : trip.estimatedDropoffTime,
  }
}

/** The window that the rider asked for. */
export function getTripTime(trip: BookedTrip): EstimatedRange {
  const { pickupWindow, dropoffWindow } = getTripWindows(trip)
  return trip.intentType === RequestIntentType.LeaveAt ? pickupWindow : dropoffWindow
}

/* Times of a ride as texts */

export const getPickupEta = (request: Request) => format(request.estimatedPickupTime.ts)

export const getDropoffEta = (request: Request) => format(request.estimatedDropoffTime.ts)

/** When to set out for the pickup. */
export const getOriginEta = ({ estimatedPickupTime, pickupWalkingDuration }: Request) =>
  format(estimatedPickupTime.ts - pickupWalkingDuration)

export function getEstimatedArrival({ dropoffEta }: Pick<Request, 'dropoffEta'>) {
  if (!dropoffEta) return undefined
  return Time.getNowTs() >= dropoffEta
    ? st.components.requestCard.dropoffEtaNow()
    : format(dropoffEta)
}

export const getLatestArrival = ({ dropoffEtaLatest }: Pick<Request, 'dropoffEtaLatest'>) =>
  dropoffEtaLatest ? format(dropoffEtaLatest) : undefined

/** The latest time at which the rider is there, the last steps included. */
export const getDestinationEta = ({
  dropoffEtaLatest,
  dropoffWalkingDuration,
}: Pick<Request, 'dropoffEtaLatest' | 'dropoffWalkingDuration'>) =>
  dropoffEtaLatest ? format(dropoffEtaLatest + dropoffWalkingDuration) : undefined

export function getLatestDropoff(request: Pick<Request, 'dropoffEtaLatest'>) {
  const time = getLatestArrival(request)
  return time && st.components.timeline.latest({ time })
}
