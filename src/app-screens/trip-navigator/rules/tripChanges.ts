import { RequestStatus } from '@quillon/domain-logic/request'

import { TripType } from '@/app-core/routing/tripVocabulary'
import {
  INACTIVE_REQUEST_STATUSES,
  PRE_PICKUP_REQUEST_STATUSES,
} from '@/app-screens/plan-trip/rules/requestStatus'
import {
  extractMixedIdValue,
  type TimelineJourney,
} from '@/app-screens/plan-trip/rules/TimelineJourney'

import { JourneyNavigatorHelper } from './JourneyNavigatorHelper'

const { isOnDemandLeg, isFixedLeg } = JourneyNavigatorHelper

const openStatuses: readonly RequestStatus[] = [
  ...PRE_PICKUP_REQUEST_STATUSES,
  RequestStatus.Processing,
]
const endedStatuses: readonly RequestStatus[] = [
  ...INACTIVE_REQUEST_STATUSES,
  RequestStatus.Completed,
]

/** A journey can still be left out when only its ride is over, as the bus comes after it. */
const isTripEditable = (status: RequestStatus, allowsEnded = false) =>
  openStatuses.includes(status) || (allowsEnded && endedStatuses.includes(status))

export function isCancellable({ legs, cancelledTs }: TimelineJourney): boolean {
  const hasFixedLeg = legs.some(isFixedLeg)
  return (
    !cancelledTs &&
    legs.filter(isOnDemandLeg).every(({ status }) => isTripEditable(status, hasFixedLeg))
  )
}

/** The ride whose riders and their needs can be changed. Those of a journey can't. */
export function getChangeableRide(type: TripType, { legs }: TimelineJourney) {
  const [ride, other] = legs.filter(isOnDemandLeg)
  if (type !== TripType.Request || !ride || other || !isTripEditable(ride.status)) return undefined
  const requestId = extractMixedIdValue(TripType.Request, ride.id)
  return requestId && ride.serviceId ? { requestId, serviceId: ride.serviceId } : undefined
}
