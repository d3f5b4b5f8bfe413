import type { NewJourney, NewJourneyLeg } from '@quillon/api-client/client/journeys'
import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import type { JourneyOption } from '@quillon/api-client/records/journeyOption'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import { RiderSemantics } from '@quillon/domain-logic/rider'

import { placeOf } from './ride'
import type { Agency, World } from '../../core/World'
import { bookJourney } from '../../rides/bookJourney'
import { planJourneys } from '../../rides/planJourneys'

const hour = 3600
const day = 24 * hour

/** A planned journey as it is sent to be booked. */
export function buildNewJourney(
  option: JourneyOption,
  riderId: string,
  paymentMethodId: string | null,
): NewJourney {
  const start = option.scheduledStartTs
  const end = option.scheduledEndTs
  return {
    riderId,
    createdInterface: 'riderInterface',
    intentType: option.intentType,
    requestedTs: option.intentType === 'arriveBy' ? end : start,
    requestedStartAddress: option.requestedStartAddress ?? '',
    requestedStartLocationName: option.requestedStartAddress ?? '',
    requestedStartLocation: option.requestedStartLocation,
    requestedEndAddress: option.requestedEndAddress ?? '',
    requestedEndLocationName: option.requestedEndAddress ?? '',
    requestedEndLocation: option.requestedEndLocation,
    initialScheduledStartTs: start,
    initialScheduledMinStartTs: start,
    initialScheduledMaxStartTs: start,
    initialScheduledEndTs: end,
    initialScheduledMinEndTs: end,
    initialScheduledMaxEndTs: end,
    scheduledStartTs: start,
    scheduledMinStartTs: start,
    scheduledMaxStartTs: start,
    scheduledEndTs: end,
    scheduledMinEndTs: end,
    scheduledMaxEndTs: end,
    riders: option.riders,
    accessibilityFeatures: option.accessibilityFeatures,
    legs: option.legs.map((leg): NewJourneyLeg => {
      const { mode, duration, travelDistanceM, polyline, startTs, endTs, estimate } = leg
      if (mode === 'walk') return { mode, duration, travelDistanceM, polyline }
      if (estimate) {
        return {
          mode,
          riderId,
          estimateId: estimate.id,
          riders: estimate.riders,
          numRiders: RiderSemantics.getNumRiders(estimate.riders),
          originalRequestedTs: startTs,
          requestedPickupAddress: estimate.requestedPickupAddress,
          requestedPickupLocation: estimate.requestedPickupLocation,
          requestedDropoffAddress: estimate.requestedDropoffAddress,
          requestedDropoffLocation: estimate.requestedDropoffLocation,
          paymentMethodId,
        }
      }
      return {
        mode,
        startTs,
        startMinTs: startTs,
        startMaxTs: startTs,
        endTs,
        endMinTs: endTs,
        endMaxTs: endTs,
        initialStartTs: startTs,
        initialStartMinTs: startTs,
        initialStartMaxTs: startTs,
        initialEndTs: endTs,
        initialEndMinTs: endTs,
        initialEndMaxTs: endTs,
        pickupAddress: leg.pickupAddress,
        pickupLocation: leg.pickupLocation,
        dropoffAddress: leg.dropoffAddress,
        dropoffLocation: leg.dropoffLocation,
        polyline,
        routeShortName: leg.routeShortName,
        routeLongName: leg.routeLongName,
        routeColor: leg.routeColor,
        routeTextColor: leg.routeTextColor,
        headsign: leg.headsign,
        routeGtfsId: leg.routeGtfsId,
        tripGtfsId: leg.tripGtfsId,
        directionId: leg.directionId,
        steps: leg.steps,
        nextDepartures: [],
        interlineWithPreviousLeg: false,
      }
    }),
  }
}

const isMixed = ({ legs }: JourneyOption) =>
  ['onDemand', 'bus'].every((mode) => legs.some((leg) => leg.mode === mode))

/**
 * Books a journey with a ride and a bus between two places of the town. It begins in so many
 * seconds, or in the morning when no bus runs then.
 */
export function addJourney(
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  { from, to, startIn }: { from: string; to: string; startIn: number },
): MultimodalJourney {
  const asked = {
    riderId: rider.id,
    from: placeOf(from).position,
    to: placeOf(to).position,
    arriveBy: false,
  }
  const startTs = world.clock.now() + startIn
  for (let ts = startTs; ts < startTs + day; ts += hour) {
    const option = planJourneys(world, agency, { ...asked, ts }).find(isMixed)
    if (!option) continue
    const body = buildNewJourney(option, rider.id, rider.defaultPaymentMethodId)
    return bookJourney({ world, agency, rider }, body)
  }
  throw new Error(`No ride and bus lead from ${from} to ${to}`)
}
