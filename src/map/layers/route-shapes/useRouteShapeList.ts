import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useIsFocused } from 'expo-router'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { Resources } from '@quillon/gtfs-client/vocabulary/resources'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

export const RouteShapeListQueryKey = [Resources.FixedRouteShape] as const

/** The ways of all bus and train lines. Without `enabled` it only gives what others have loaded. */
export function useRouteShapeList({ enabled = false }: { enabled?: boolean } = {}) {
  return useQuery({
    queryKey: RouteShapeListQueryKey,
    async queryFn() {
      const client = GtfsClientBuilder.build()
      const { data } = await client.fixedRouteShape.getFixedRouteShapes()
      return data
    },
    enabled: enabled && AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal),
    subscribed: useIsFocused(),
    staleTime: StaleTime.SHORT_TERM,
    ...untilAnswered(),
    refetchOnWindowFocus: false,
    placeholderData: keepPreviousData,
  })
}
