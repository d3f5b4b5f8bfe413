import { queryOptions, useQuery } from '@tanstack/react-query'

import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder, type ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

export const FavoriteLocationsQueryKey = [Resources.FavoriteLocations] as const

export async function listFavorites({ favoriteLocations }: ApiClient) {
  const { data } = await favoriteLocations.list({}, true)
  // A blank is no name: it would be a heading or a button without one.
  return data.map((favorite) => ({ ...favorite, name: favorite.name?.trim() }))
}

export const favoriteLocationsQuery = queryOptions({
  queryKey: FavoriteLocationsQueryKey,
  queryFn: () => listFavorites(ApiClientBuilder.build()),
  staleTime: StaleTime.SHORT_TERM,
})

/** The rider's favourite places. Screens read them from `useFavorites`. */
export const useFavoriteLocations = ({ enabled }: { enabled: boolean }) =>
  useQuery({ ...favoriteLocationsQuery, enabled, ...untilAnswered() })
