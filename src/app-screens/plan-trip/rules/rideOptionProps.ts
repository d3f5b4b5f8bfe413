import type { FareStub } from '@quillon/api-client/records/fare'
import type { JourneyOption } from '@quillon/api-client/records/journeyOption'
import type { EstimatedRange } from '@quillon/api-client/records/request'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { ConditionalEligibilityHelper } from './ConditionalEligibilityHelper'
import { isOnDemand, isWalk } from './optionLegKinds'
import { constructLegsFromEstimate } from './optionLegs'
import { getTravelDurationRange } from './rideDurations'
import { formatTripStartEndTime } from './rideInstructions'
import type {
  AlternateEstimate,
  IdentifiedJourneyOption,
  OptionLeg,
  RideOptionProps,
} from './TripOptionRecord'
import { ServiceStore } from '../stores/ServiceStore'

type EstimateOrJourney = AlternateEstimate | IdentifiedJourneyOption

export const isJourney = (
  option: EstimateOrJourney | null | undefined,
): option is IdentifiedJourneyOption => Boolean(option && 'legs' in option)

export function getRideOptionProps(
  option: EstimateOrJourney | null | undefined,
): RideOptionProps | null {
  if (!option) return null
  return isJourney(option) ? getJourneyProps(option) : getEstimateProps(option)
}

function getEstimateProps(estimate: AlternateEstimate): RideOptionProps {
  const { serviceId, estimatedPickupTime, estimatedDropoffTime } = estimate
  const { pickupWalkingDuration, dropoffWalkingDuration, conditionalEligibility } = estimate
  return {
    id: serviceId,
    durationText: getTravelDurationRange(
      estimatedPickupTime,
      estimatedDropoffTime,
      pickupWalkingDuration + dropoffWalkingDuration,
    ),
    pickupText: formatTripStartEndTime(
      estimatedPickupTime.minTs - pickupWalkingDuration,
      estimatedDropoffTime.maxTs + dropoffWalkingDuration,
    ),
    legs: constructLegsFromEstimate(estimate),
    shouldShowFare: ServiceStore.servicesMap.get(serviceId)?.fareVisibleToRiders ?? true,
    intentType: estimate.intentType,
    fareTarget: { fare: estimate.fare, fareRedemptions: estimate.fareRedemptions },
    isEligibleToRide: ConditionalEligibilityHelper.isEligible(conditionalEligibility),
    conditionalEligibility,
  }
}

function getJourneyProps(option: IdentifiedJourneyOption): RideOptionProps {
  const start = createTimeRangeFromJourney(option, true, true)
  const end = createTimeRangeFromJourney(option, false, true)
  const { fare, shouldShowFare } = getJourneyFareInfo(option, option.legs.filter(isOnDemand))
  return {
    id: option.id,
    durationText: getTravelDurationRange(start, end, 0),
    pickupText: formatTripStartEndTime(start.minTs, end.maxTs),
    legs: option.legs,
    shouldShowFare,
    intentType: option.intentType,
    fareTarget: { fare, fareRedemptions: option.fareRedemptions },
    isEligibleToRide: true,
  }
}

/** When a journey begins or ends: at the doors if `isRaw`, else at its vehicles. */
export function createTimeRangeFromJourney(
  journey: JourneyOption,
  isAtStart = true,
  isRaw = false,
): EstimatedRange {
  const ts = isAtStart ? journey.scheduledStartTs : journey.scheduledEndTs
  const minTs = (isAtStart ? journey.scheduledMinStartTs : journey.scheduledMinEndTs) ?? ts
  const maxTs = (isAtStart ? journey.scheduledMaxStartTs : journey.scheduledMaxEndTs) ?? ts
  const leg = journey.legs.at(isAtStart ? 0 : -1)
  const walk = !isRaw && leg && isWalk(leg) ? leg.duration : 0
  const shift = isAtStart ? walk : -walk
  return { minTs: minTs + shift, ts: ts + shift, maxTs: maxTs + shift }
}

const isFareVisible = ({ estimate }: OptionLeg) =>
  Boolean(estimate && ServiceStore.servicesMap.get(estimate.serviceId)?.fareVisibleToRiders)

/** Lines cost something only where the organisation has their fares; a service may hide its own. */
export function getJourneyFareInfo(
  journey: JourneyOption,
  onDemandLegs: readonly OptionLeg[],
): { fare: FareStub; shouldShowFare: boolean } {
  const isEveryFareVisible = onDemandLegs.every(isFareVisible)
  if (journey.fare && AuthenticatorHelper.hasFeatureFlag(FeatureFlag.EnableFixedRouteFares)) {
    return { fare: toFareStub(journey.fare), shouldShowFare: isEveryFareVisible }
  }
  const fares = onDemandLegs.flatMap(({ estimate }) => estimate?.fare ?? [])
  const sum = (field: 'cost' | 'discount' | 'total') =>
    fares.reduce((total, fare) => total + (fare[field] ?? 0), 0)
  return {
    fare: {
      cost: sum('cost'),
      discount: sum('discount'),
      total: sum('total'),
      currency: fares.find(({ currency }) => currency)?.currency ?? 'cad',
    },
    shouldShowFare: onDemandLegs.length > 0 && isEveryFareVisible,
  }
}

/** A whole journey's fare may come as one amount. */
function toFareStub(fare: NonNullable<JourneyOption['fare']> & Partial<FareStub>): FareStub {
  const { amount = 0, cost = amount, discount = 0, total = cost - discount } = fare
  return { cost, discount, total, currency: fare.currency ?? 'cad' }
}
