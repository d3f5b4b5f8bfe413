import { useMutation, useQueryClient } from '@tanstack/react-query'
import { isAxiosError } from 'axios'

import type { NewFavoriteLocation } from '@quillon/api-client/client/favoriteLocations'
import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { Time } from '@quillon/time/Time'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'

import { createOptimisticMutation } from './createOptimisticMutation'
import { FavoriteLocationsQueryKey, listFavorites } from './useFavoriteLocations'
import { buildTemporaryId, getFavoriteLabel, isSameFavorite } from '../rules/favoriteLists'

const getResource = () => ApiClientBuilder.build().favoriteLocations
const queryKey = FavoriteLocationsQueryKey

const add = (favorite: NewFavoriteLocation) =>
  doOnce({
    name: 'add a favourite place',
    wish: favorite,
    prepare: async () => favorite,
    send: ({ favoriteLocations }) => favoriteLocations.post(favorite),
    find: async (read, wanted) =>
      (await listFavorites(read)).find((each) => isSameFavorite(each, wanted)),
    describe: getFavoriteLabel,
  })

export function useAddFavoriteLocation() {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: add,
    ...createOptimisticMutation<FavoriteLocation, NewFavoriteLocation, FavoriteLocation>({
      queryClient,
      queryKey,
      generateTempId: buildTemporaryId,
      updateFn(favorites, favorite, { tempId }) {
        const now = Time.getNowTs()
        return [...favorites, { ...favorite, id: tempId!, createdAt: now, updatedAt: now }]
      },
      // The list may have been fetched meanwhile, without it or with it.
      mergeFn(favorites, created, { tempId }) {
        const others = favorites.filter(({ id }) => id !== created.id)
        return others.some(({ id }) => id === tempId)
          ? others.map((each) => (each.id === tempId ? created : each))
          : [...others, created]
      },
    }),
  })
}

export function useUpdateFavoriteLocation(id: string) {
  const queryClient = useQueryClient()
  return useMutation({
    mutationFn: (changes: Partial<FavoriteLocation>) => getResource().patch(id, changes),
    ...createOptimisticMutation<FavoriteLocation, Partial<FavoriteLocation>, FavoriteLocation>({
      queryClient,
      queryKey,
      updateFn: (favorites, changes) =>
        favorites.map((each) => (each.id === id ? { ...each, ...changes } : each)),
    }),
  })
}

export function useDeleteFavoriteLocation() {
  const queryClient = useQueryClient()
  return useMutation({
    async mutationFn(id: string) {
      try {
        await getResource().del(id)
      } catch (error) {
        // Another device may have removed it, or an earlier try whose answer got lost.
        if (!isAxiosError(error) || error.response?.status !== 404) throw error
      }
      return id
    },
    ...createOptimisticMutation<FavoriteLocation, string, string>({
      queryClient,
      queryKey,
      updateFn: (favorites, id) => favorites.filter((each) => each.id !== id),
    }),
  })
}
