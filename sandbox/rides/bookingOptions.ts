import type {
  BookingOption,
  BookingOptions,
  BookingTimeWindow,
  ConditionalEligibility,
} from '@quillon/api-client/records/bookingOption'
import type { Service } from '@quillon/api-client/records/service'
import { RiderSemantics } from '@quillon/domain-logic/rider'
import { RequestNotInServiceHoursError } from '@quillon/error-types/serviceErrors'

import { rulesOf } from './dispatchRules'
import { estimateRide, type Party, type Place } from './estimateRide'
import { runsAt } from './serviceHours'
import type { Agency, World } from '../core/World'

type AskedTrip = Party & {
  riderId: string
  service: Service
  from: Place
  to: Place
  /** The next ride is looked for, when neither is given. */
  pickupTs?: number
  dropoffTs?: number
}

/** The window around the time that was asked for, and the next ones, which a service offers too. */
function windowsOf({ service, pickupTs, dropoffTs }: AskedTrip, nowTs: number) {
  const isArriving = dropoffTs !== undefined
  const width = isArriving
    ? service.scheduledSearchFlexArriveByBackward
    : service.scheduledSearchFlexLeaveAtForward
  const more = isArriving
    ? service.arriveByNumberOfFallbacksBackward
    : service.leaveAtNumberOfFallbacksForward
  return Array.from({ length: more + 1 }, (_, index): BookingTimeWindow => {
    const requestedTs = isArriving ? dropoffTs - index * width : (pickupTs ?? nowTs) + index * width
    return {
      fromTs: isArriving ? requestedTs - width : requestedTs,
      untilTs: isArriving ? requestedTs : requestedTs + width,
      requestedTs,
      isDesiredWindow: index === 0,
    }
  })
}

export const mayStayUnmatched = (service: Service) =>
  service.allowUnmatchedRequests && service.allowCreatingNewUnmatchedRequests.includes('riderApp')

/** What a service offers around the time asked for, each offer with an id of its own. */
export function findBookingOptions(world: World, agency: Agency, trip: AskedTrip): BookingOptions {
  const { service, pickupTs, dropoffTs } = trip
  const { vehicles } = rulesOf(agency, service.id)
  const nowTs = world.clock.now()
  if (pickupTs === undefined && dropoffTs === undefined && !runsAt(service, nowTs)) {
    throw new RequestNotInServiceHoursError(() => `${service.name} isn't running now`)
  }

  const bookingOptions = windowsOf(trip, nowTs).flatMap((timeWindow): BookingOption[] => {
    const { requestedTs, isDesiredWindow } = timeWindow
    const ride = estimateRide(world, agency, {
      ...trip,
      pickupTs: undefined,
      fromTs: dropoffTs ? undefined : requestedTs,
      arriveByTs: dropoffTs && requestedTs,
    })
    if (!ride) return []
    const { id: estimateId, estimate } = ride
    if (!runsAt(service, ride.pickupTs)) {
      return [{ resultType: 'outsideOfServiceHours', payload: { estimateId }, timeWindow }]
    }
    ride.isTaken ||= vehicles === 'takenAtFirst' && isDesiredWindow
    if (!ride.isTaken) return [{ resultType: 'successfulEstimate', payload: estimate, timeWindow }]
    const canCreateUnmatched = mayStayUnmatched(service)
    const payload = { estimateId, theoreticalEstimate: estimate, canCreateUnmatched }
    return [{ resultType: 'noDriversAvailable', payload, timeWindow }]
  })
  return { bookingOptions, conditionalEligibility: judge(agency, trip) }
}

/** Whether the trip has the riders and needs to which the service is kept. */
export function judge(
  agency: Agency,
  { service, riders, accessibilityFeatures = [] }: Pick<AskedTrip, 'service'> & Party,
): ConditionalEligibility {
  return {
    approvals: rulesOf(agency, service.id).approvals.map((approvalDetails) => {
      const { type, min, max } = approvalDetails.fields
      const party = [...(riders ?? RiderSemantics.DEFAULT_RIDERS), ...accessibilityFeatures]
      const count = party.find((entry) => entry.type === type)?.count ?? 0
      return { approvalDetails, isMet: count >= min && count <= (max ?? Infinity) }
    }),
  }
}
