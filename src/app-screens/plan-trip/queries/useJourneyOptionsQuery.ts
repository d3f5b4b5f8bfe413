import { useQuery } from '@tanstack/react-query'

import type { JourneyOption, JourneyOptionLeg } from '@quillon/api-client/records/journeyOption'
import { JourneyOptionLegMode } from '@quillon/api-client/vocabulary/journey'
import { Resources } from '@quillon/api-client/vocabulary/resources'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { Time } from '@quillon/time/Time'

import { busySeconds } from '@/app-core/clients/timeouts'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { randomId } from '@/device/random-id'

import { useApiClientBuilder } from './useApiClientBuilder'
import type { JourneyOptionsInput } from '../rules/TripInputBuilder'
import type { IdentifiedJourneyOption } from '../rules/TripOptionRecord'

/** Ways to make the planned trip by several means, where the organisation has them. */
export function useJourneyOptionsQuery(
  input: JourneyOptionsInput | undefined,
  params: PlanTripParams | null | undefined,
) {
  const client = useApiClientBuilder({ clientOptions: { timeoutSeconds: busySeconds } })
  const isOffered = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal)
  return useQuery({
    queryKey: [Resources.JourneyOptions, input, params],
    async queryFn() {
      if (!input || !params) throw new Error('Journey options input and params are required')
      const { ts = Time.getNowTs(), ...query } = input
      const { data } = await client.journeyOptions.list({ ...query, ts })
      return data.filter(({ isFeasible }) => isFeasible).map((option) => identify(option, params))
    },
    enabled: isOffered && Boolean(input && params),
    retry: false,
    refetchOnMount: false,
    refetchOnWindowFocus: false,
  })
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
  legs.length > 1
    ? legs.filter(({ mode, duration }) => mode !== JourneyOptionLegMode.Walk || duration > 0)
    : legs
