import type {
  BookingOption,
  BookingOptions,
  BookingTimeWindow,
} from '@quillon/api-client/records/bookingOption'
import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import type { JourneyOption } from '@quillon/api-client/records/journeyOption'
import {
  isNoDriversAvailableOption,
  isSuccessfulEstimate,
} from '@quillon/api-client/vocabulary/bookingOption'
import { MINUTE } from '@quillon/time/units'

import { isWalk } from './optionLegKinds'
import { calculateTotalWalkingDurationTs } from './optionLegs'
import type { AlternateEstimate, TripOptionRecord } from './TripOptionRecord'

/* Which of the times that a service offers stands for it among the trip's options. */

type Offer = { estimate: EstimateOutput; timeWindow?: BookingTimeWindow }

const toOffer = (option: BookingOption): Offer | undefined =>
  isSuccessfulEstimate(option) && option.payload
    ? { estimate: option.payload, timeWindow: option.timeWindow }
    : undefined

const byAskedTime = (options: readonly BookingOption[]) =>
  [...options].sort((a, b) => (a.timeWindow?.requestedTs ?? 0) - (b.timeWindow?.requestedTs ?? 0))

const getPickupTs = ({ estimate }: Offer) => estimate.estimatedPickupTime.ts

/** Everything that can be booked, in the order in which the rider may choose another time. */
export function getAlternateEstimates(
  { bookingOptions = [], conditionalEligibility }: BookingOptions,
  isScheduled: boolean,
): AlternateEstimate[] {
  const offers = byAskedTime(bookingOptions).flatMap((option) => toOffer(option) ?? [])
  if (!isScheduled) offers.sort((a, b) => getPickupTs(a) - getPickupTs(b))
  return offers.map(({ estimate }) => ({ ...estimate, conditionalEligibility }))
}

/**
 * For a trip at a certain time: the offer for that time, else the nearest one, later for a departure
 * and earlier for an arrival if there is a choice, else the ride as it would be if a vehicle is found.
 */
export function getScheduledEstimates(
  { bookingOptions = [], conditionalEligibility }: BookingOptions,
  isLeavingAtTime: boolean,
): AlternateEstimate | null {
  const options = byAskedTime(bookingOptions)
  const desired = options.findIndex(({ timeWindow }) => timeWindow?.isDesiredWindow)
  const later = options.slice(Math.max(desired, 0))
  const earlier = options.slice(0, Math.max(desired, 0)).reverse()
  const isLaterFirst = isLeavingAtTime || desired < 0
  const nearest = isLaterFirst
    ? [...later, ...earlier]
    : [...later.slice(0, 1), ...earlier, ...later.slice(1)]

  const offer = findOffer(nearest, toOffer) ?? findOffer(options, toUnmatchedOffer)
  return (
    offer && {
      ...offer.estimate,
      isDesiredWindow: offer.timeWindow?.isDesiredWindow ?? false,
      conditionalEligibility,
    }
  )
}

/** Some services take a ride for the asked time before they have a vehicle for it. */
function toUnmatchedOffer(option: BookingOption): Offer | undefined {
  if (!isNoDriversAvailableOption(option) || !option.timeWindow?.isDesiredWindow) return undefined
  const { canCreateUnmatched, theoreticalEstimate } = option.payload ?? {}
  return canCreateUnmatched && theoreticalEstimate
    ? { estimate: theoreticalEstimate, timeWindow: option.timeWindow }
    : undefined
}

function findOffer(
  options: readonly BookingOption[],
  read: (option: BookingOption) => Offer | undefined,
): Offer | null {
  for (const option of options) {
    const offer = read(option)
    if (offer) return offer
  }
  return null
}

/* How long an offer can be taken. */

/** Whether the vehicle would have come already, so that nobody can take the offer any more. */
export const isOfferOver = (
  { estimatedPickupTime }: Pick<EstimateOutput, 'estimatedPickupTime'>,
  nowTs: number,
): boolean => estimatedPickupTime.maxTs < nowTs

/** By how much whoever only walks may set out later than planned. */
const walkersMayWait = 5 * MINUTE

/** Whether who sets out now misses the first vehicle of a journey. */
export function isJourneyOver({ legs, scheduledStartTs }: JourneyOption, nowTs: number): boolean {
  const index = legs.findIndex((leg) => !isWalk(leg))
  const first = legs[index]
  if (!first) return scheduledStartTs + walkersMayWait < nowTs
  const thereTs = nowTs + calculateTotalWalkingDurationTs(legs.slice(0, index))
  return first.estimate
    ? isOfferOver(first.estimate, thereTs)
    : (first.startMaxTs ?? first.startTs) < thereTs
}

export const isOptionOver = ({ estimate, journeyOption }: TripOptionRecord, nowTs: number) =>
  estimate ? isOfferOver(estimate, nowTs) : isJourneyOver(journeyOption, nowTs)
