import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'

import type { JourneyOption, JourneyOptionLeg } from '@quillon/api-client/records/journeyOption'
import { Resources } from '@quillon/api-client/vocabulary/resources'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { Time } from '@quillon/time/Time'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { busySeconds } from '@/app-core/clients/timeouts'
import { Poller } from '@/app-core/poller/Poller'
import { isWorthAnotherTry } from '@/app-core/queries/queryClient'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { randomId } from '@/device/random-id'

import { estimatesLastMs } from './useBulkEstimatesQuery'
import { isJourneyOver } from '../rules/offers'
import { isWalk } from '../rules/optionLegKinds'
import type { JourneyOptionsInput } from '../rules/TripInputBuilder'
import type { IdentifiedJourneyOption } from '../rules/TripOptionRecord'

const isAnyOver = (options: readonly JourneyOption[] = []) =>
  options.some((option) => isJourneyOver(option, Time.getNowTs()))

/**
 * Ways to make the planned trip by several means, where the organisation has them. They are asked for
 * again once the first of them can't be taken any more.
 */
export function useJourneyOptionsQuery(
  input: JourneyOptionsInput | undefined,
  params: PlanTripParams | null | undefined,
) {
  const isOffered = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal)
  // Notes and answers to questions change nothing about the way.
  const { pickupName, pickupAddress, dropoffName, dropoffAddress } = params ?? {}
  const names = [pickupName, pickupAddress, dropoffName, dropoffAddress]
  const query = useQuery({
    queryKey: [Resources.JourneyOptions, input, names],
    async queryFn() {
      if (!input || !params) throw new Error('Journey options input and params are required')
      const { ts = Time.getNowTs(), ...rest } = input
      const client = ApiClientBuilder.build({ timeoutSeconds: busySeconds })
      const { data } = await client.journeyOptions.list({ ...rest, ts })
      return data
        .filter((option) => option.isFeasible && !isJourneyOver(option, Time.getNowTs()))
        .map((option) => identify(option, params))
    },
    enabled: isOffered && Boolean(input && params),
    // The rides wait for the answer, too.
    retry: (failures, error) => failures < 1 && isWorthAnotherTry(error),
    staleTime: ({ state }) => (isAnyOver(state.data) ? 0 : Infinity),
  })

  const { data, refetch } = query
  useEffect(() => {
    const timer = new Poller(() => isAnyOver(data) && refetch())
    timer.start(estimatesLastMs)
    return () => timer.stop()
  }, [data, refetch])
  return query
}

const identify = (option: JourneyOption, params: PlanTripParams): IdentifiedJourneyOption => ({
  ...option,
  id: randomId(),
  requestedStartLocationName: option.requestedStartLocationName ?? params.pickupName,
  requestedEndLocationName: option.requestedEndLocationName ?? params.dropoffName,
  requestedStartAddress: option.requestedStartAddress ?? params.pickupAddress,
  requestedEndAddress: option.requestedEndAddress ?? params.dropoffAddress,
  legs: filterIrrelevantWalkingLegs(option.legs),
})

/** Nobody walks for no time, unless it is all there is. */
const filterIrrelevantWalkingLegs = (legs: JourneyOptionLeg[]) =>
  legs.length > 1 ? legs.filter((leg) => !isWalk(leg) || leg.duration > 0) : legs
