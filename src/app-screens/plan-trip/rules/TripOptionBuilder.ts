import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { isOnDemand, isWalk } from './optionLegKinds'
import { getRideOptionProps } from './rideOptionProps'
import type { IdentifiedJourneyOption, ServiceEstimate, TripOptionRecord } from './TripOptionRecord'

type Estimates = readonly ServiceEstimate[]
type Journeys = readonly IdentifiedJourneyOption[]

const toEstimateOption = (estimate: ServiceEstimate): TripOptionRecord[] => {
  const props = getRideOptionProps(estimate)
  return props ? [{ ...props, estimate }] : []
}

const toJourneyOption = (journeyOption: IdentifiedJourneyOption): TripOptionRecord[] => {
  const props = getRideOptionProps(journeyOption)
  return props ? [{ ...props, journeyOption }] : []
}

/** The one list of what the rider can choose from, in which no ride comes twice. */
export const TripOptionBuilder = {
  buildTripOptions: (estimates: Estimates, journeys: Journeys): TripOptionRecord[] =>
    AuthenticatorHelper.hasFeatureFlag(FeatureFlag.FixedRouteAntiCannibalization)
      ? TripOptionBuilder.buildWithJourneysFirst(estimates, journeys)
      : TripOptionBuilder.buildWithEstimatesFirst(estimates, journeys),

  buildWithEstimatesFirst(estimates: Estimates, journeys: Journeys): TripOptionRecord[] {
    const offered = new Set<string | null>(estimates.map(({ serviceId }) => serviceId))
    return [
      ...estimates.flatMap(toEstimateOption),
      ...journeys
        .filter(
          (journey) => !offered.has(TripOptionBuilder.getOnDemandOnlyJourneyServiceId(journey)),
        )
        .flatMap(toJourneyOption),
    ]
  },

  buildWithJourneysFirst(estimates: Estimates, journeys: Journeys): TripOptionRecord[] {
    const offered = new Set(journeys.map(TripOptionBuilder.getOnDemandOnlyJourneyServiceId))
    return [
      ...journeys.flatMap(toJourneyOption),
      ...estimates.filter(({ serviceId }) => !offered.has(serviceId)).flatMap(toEstimateOption),
    ]
  },

  /** The service of a journey that is a single ride, walks aside. */
  getOnDemandOnlyJourneyServiceId({ legs }: IdentifiedJourneyOption): string | null {
    const [ride, ...others] = legs.filter((leg) => !isWalk(leg))
    const isAlone = ride && isOnDemand(ride) && others.length === 0
    return (isAlone && ride.estimate?.serviceId) || null
  },
}
