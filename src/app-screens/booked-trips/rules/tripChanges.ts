import { RequestStatus } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'

import { TripType } from '@/app-core/routing/tripVocabulary'

import { isFixedLeg, isOnDemandLeg } from './legKinds'
import { INACTIVE_REQUEST_STATUSES, PRE_PICKUP_REQUEST_STATUSES } from './requestStatus'
import { extractMixedIdValue, type TimelineJourney } from './TimelineJourney'

const openStatuses: readonly RequestStatus[] = [
  ...PRE_PICKUP_REQUEST_STATUSES,
  RequestStatus.Processing,
]
const endedStatuses: readonly RequestStatus[] = [
  ...INACTIVE_REQUEST_STATUSES,
  RequestStatus.Completed,
]

const isTripEditable = (status: RequestStatus, allowsEnded = false) =>
  openStatuses.includes(status) || (allowsEnded && endedStatuses.includes(status))

/** When only its ride is over, a journey can still be left out: the bus may be yet to come. */
export function isCancellable({ legs, cancelledTs }: TimelineJourney): boolean {
  const isBusAhead = legs.filter(isFixedLeg).some(({ startTs = 0 }) => startTs >= Time.getNowTs())
  const rides = legs.filter(isOnDemandLeg)
  return (
    !cancelledTs &&
    (rides.length > 0 || isBusAhead) &&
    rides.every(({ status }) => isTripEditable(status, isBusAhead))
  )
}

/** The ride whose riders and their needs can be changed. Those of a journey can't. */
export function getChangeableRide(type: TripType, { legs }: TimelineJourney) {
  const [ride, other] = legs.filter(isOnDemandLeg)
  if (type !== TripType.Request || !ride || other || !isTripEditable(ride.status)) return undefined
  const requestId = extractMixedIdValue(TripType.Request, ride.id)
  return requestId && ride.serviceId ? { requestId, serviceId: ride.serviceId } : undefined
}
