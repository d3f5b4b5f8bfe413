import type { UseQueryResult } from '@tanstack/react-query'
import { createContext, useContext, useMemo, type ReactNode } from 'react'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import {
  useAddFavoriteLocation,
  useDeleteFavoriteLocation,
  useUpdateFavoriteLocation,
} from './useChangeFavorites'
import { useFavoriteLocations } from './useFavoriteLocations'
import { findByAddressOrName, sortFavorites } from '../rules/favoriteLists'

type Favorites = {
  /** As the platform lists them; empty until they are known. */
  favorites: readonly FavoriteLocation[]
  sortedFavorites: readonly FavoriteLocation[]
  /** Whether there is a list, even an empty one. */
  areKnown: boolean
  /** For the first time: a list that couldn't be read is asked for quietly. */
  isLoading: boolean
  /** How the list is loaded, for `LoadedContent` in its place. */
  query: Pick<
    UseQueryResult,
    'error' | 'isSuccess' | 'isFetching' | 'isFetchedAfterMount' | 'isPaused' | 'refetch'
  > & { data: undefined }
  findById: (id: string) => FavoriteLocation | undefined
  findByAddressOrName: (
    address?: string | null,
    name?: string | null,
  ) => FavoriteLocation | undefined
  /* One operation each for the whole app, so that every screen sees it under way. */
  addFavorite: ReturnType<typeof useAddFavoriteLocation>
  deleteFavorite: ReturnType<typeof useDeleteFavoriteLocation>
  /** A hook: one favourite's own operation. */
  updateFavorite: typeof useUpdateFavoriteLocation
}

const FavoritesContext = createContext<Favorites | null>(null)
const none: readonly FavoriteLocation[] = []

/** One list of the rider's favourite places for the whole app. */
export function FavoritesProvider({ children }: { children: ReactNode }) {
  const isSignedIn = useObserverSelector(() => Boolean(AuthenticatorHelper.userOrgToken))
  const { data, isLoading, error, isSuccess, isFetching, isFetchedAfterMount, isPaused, refetch } =
    useFavoriteLocations({ enabled: isSignedIn })
  const query = useMemo(
    () => ({
      data: undefined,
      error,
      isSuccess,
      isFetching,
      isFetchedAfterMount,
      isPaused,
      refetch,
    }),
    [error, isSuccess, isFetching, isFetchedAfterMount, isPaused, refetch],
  )
  const favorites = data ?? none
  const areKnown = data !== undefined
  const addFavorite = useAddFavoriteLocation()
  const deleteFavorite = useDeleteFavoriteLocation()

  const lists = useMemo(
    () => ({
      favorites,
      sortedFavorites: sortFavorites(favorites),
      findById: (id: string) => favorites.find((each) => each.id === id),
      findByAddressOrName: (address?: string | null, name?: string | null) =>
        findByAddressOrName(favorites, address, name),
    }),
    [favorites],
  )
  const value = useMemo(
    () => ({
      ...lists,
      areKnown,
      isLoading: isLoading && !query.isFetchedAfterMount,
      query,
      addFavorite,
      deleteFavorite,
      updateFavorite: useUpdateFavoriteLocation,
    }),
    [lists, areKnown, isLoading, query, addFavorite, deleteFavorite],
  )
  return <FavoritesContext.Provider value={value}>{children}</FavoritesContext.Provider>
}

export function useFavorites(): Favorites {
  const favorites = useContext(FavoritesContext)
  if (!favorites) throw new Error('useFavorites must be used within FavoritesProvider')
  return favorites
}
