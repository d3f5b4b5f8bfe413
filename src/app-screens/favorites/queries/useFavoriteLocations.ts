import { queryOptions, useQuery } from '@tanstack/react-query'

import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { readSeconds } from '@/app-core/clients/timeouts'
import { StaleTime } from '@/app-core/queries/StaleTime'

export const FavoriteLocationsQueryKey = [Resources.FavoriteLocations] as const

/** More than anyone is expected to keep; further ones are never asked for. */
const mostFavorites = 50

export const favoriteLocationsQuery = queryOptions({
  queryKey: FavoriteLocationsQueryKey,
  async queryFn() {
    const client = ApiClientBuilder.build({ timeoutSeconds: readSeconds })
    const { data } = await client.favoriteLocations.list({ limit: mostFavorites })
    return data
  },
  staleTime: StaleTime.SHORT_TERM,
})

/** The rider's favourite places. Screens read them from `useFavorites`. */
export const useFavoriteLocations = ({ enabled }: { enabled: boolean }) =>
  useQuery({ ...favoriteLocationsQuery, enabled })
