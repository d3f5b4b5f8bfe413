import { useQuery } from '@tanstack/react-query'

import { Resources } from '@quillon/gtfs-client/vocabulary/resources'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

export const DirectionShapeQueryKey = Resources.FixedRouteDirectionShape

type Options = { tripGtfsId: string | null | undefined; enabled?: boolean }

/** The whole way of the bus or train that a leg takes. Null for one that the transit data doesn't know. */
export const useDirectionShape = ({ tripGtfsId, enabled = true }: Options) =>
  useQuery({
    queryKey: [DirectionShapeQueryKey, tripGtfsId],
    async queryFn() {
      if (!tripGtfsId) return null
      const { fixedRouteDirectionShape } = GtfsClientBuilder.build()
      return fixedRouteDirectionShape.getFixedRouteDirectionShape({ tripGtfsId })
    },
    enabled,
    ...untilAnswered(),
    refetchOnWindowFocus: false,
  })
