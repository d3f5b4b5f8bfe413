import { onlineManager } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { buildPoint } from '@quillon/geometry/geoJson'

import { queryClient } from '@/app-core/queries/queryClient'
import { showAlert } from '@/device/alert'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { FavoritesProvider, useFavorites } from './FavoritesProvider'
import { FavoriteLocationsQueryKey } from './useFavoriteLocations'
import { isBeingAdded } from '../rules/favoriteLists'

jest.mock('@/device/alert')

const platform = startPlatform()
const path = '/v1/favoriteLocations'
const school = {
  type: 'school',
  name: 'School',
  address: '1 School Street',
  location: buildPoint(-74.2, 45.36),
} as const

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryCache>
    <FavoritesProvider>{children}</FavoritesProvider>
  </QueryCache>
)

function openFavorites() {
  const { result } = renderHook(useFavorites, { wrapper })
  return {
    get now() {
      return result.current
    },
    names: () => result.current.sortedFavorites.map(({ name }) => name),
  }
}

/** Every list that was there to be shown, also between an operation's start and its end. */
function watchLists() {
  const lists: FavoriteLocation[][] = []
  queryClient.getQueryCache().subscribe(() => {
    lists.push(queryClient.getQueryData(FavoriteLocationsQueryKey) ?? [])
  })
  return lists
}

beforeEach(() => {
  jest.clearAllMocks()
  queryClient.clear()
  const { favoriteLocations } = signIn(platform).agency
  favoriteLocations.where({ type: 'school' }).forEach((each) => favoriteLocations.remove(each))
})

test('favourites come in their order, and changes show before the platform has answered', async () => {
  const favorites = openFavorites()
  await waitFor(() => expect(favorites.names()).toEqual(['Home', 'Work', 'Westside Gym']))

  const lists = watchLists()
  await act(() => favorites.now.addFavorite.mutateAsync(school))
  expect(lists.some((list) => list.some(isBeingAdded))).toBe(true)
  const added = favorites.now.findByAddressOrName(school.address)!
  expect(isBeingAdded(added)).toBe(false)

  await act(() => favorites.now.deleteFavorite.mutateAsync(added.id))
  expect(favorites.names()).toEqual(['Home', 'Work', 'Westside Gym'])
})

test('a refused change is taken back, and takes nothing along that was accepted meanwhile', async () => {
  const favorites = openFavorites()
  await waitFor(() => expect(favorites.names()).toHaveLength(3))
  const work = favorites.now.findByAddressOrName(null, 'Work')!
  await platform.spoil({
    kind: 'error',
    status: 500,
    method: 'DELETE',
    path: `${path}/*`,
    times: 1,
  })

  await act(async () => {
    const deleting = favorites.now.deleteFavorite.mutateAsync(work.id)
    const adding = favorites.now.addFavorite.mutateAsync(school)
    await expect(deleting).rejects.toThrow()
    await adding
  })

  expect(showAlert).toHaveBeenCalledTimes(1)
  await waitFor(() => expect(favorites.names()).toEqual(['Home', 'Work', 'Westside Gym', 'School']))
})

test('a favourite that another device has removed can be removed here, too', async () => {
  const favorites = openFavorites()
  await act(() => favorites.now.addFavorite.mutateAsync(school))
  const { id } = favorites.now.findByAddressOrName(school.address)!
  const { favoriteLocations } = signIn(platform).agency
  favoriteLocations.where({ type: 'school' }).forEach((each) => favoriteLocations.remove(each))

  await act(() => favorites.now.deleteFavorite.mutateAsync(id))
  expect(showAlert).not.toHaveBeenCalled()
  expect(favorites.now.findById(id)).toBeUndefined()
})

test('a favourite has its new name at once, and the old one again when that is refused', async () => {
  const { favoriteLocations } = signIn(platform).agency
  const [gym] = favoriteLocations.where({ type: 'gym' })
  const useGym = () => {
    const { findById, updateFavorite } = useFavorites()
    return { name: findById(gym!.id)?.name, update: updateFavorite(gym!.id) }
  }
  const { result } = renderHook(useGym, { wrapper })
  await waitFor(() => expect(result.current.name).toBe('Westside Gym'))

  const lists = watchLists()
  await platform.spoil({ kind: 'error', status: 500, method: 'PATCH', times: 1 })
  await act(() => expect(result.current.update.mutateAsync({ name: 'Pool' })).rejects.toThrow())
  expect(lists.some((list) => list.some(({ name }) => name === 'Pool'))).toBe(true)
  expect(result.current.name).toBe('Westside Gym')

  await act(() => result.current.update.mutateAsync({ name: 'Pool' }))
  expect(gym!.name).toBe('Pool')
  favoriteLocations.change(gym!, { name: 'Westside Gym' })
})

test('a blank that was saved as a name is none', async () => {
  const { favoriteLocations } = signIn(platform).agency
  const [gym] = favoriteLocations.where({ type: 'gym' })
  favoriteLocations.change(gym!, { name: ' ' })
  const favorites = openFavorites()
  await waitFor(() => expect(favorites.names()).toEqual(['Home', 'Work', '']))
  favoriteLocations.change(gym!, { name: 'Westside Gym' })
})

test('all favourites are there, however many', async () => {
  const { favoriteLocations } = signIn(platform).agency
  const [gym] = favoriteLocations.where({ type: 'gym' })
  for (let number = 10; number < 60; number += 1) {
    favoriteLocations.add({ ...gym!, type: 'school', id: `${gym!.id.slice(0, -2)}${number}` })
  }
  const favorites = openFavorites()
  await waitFor(() => expect(favorites.names()).toHaveLength(53))
})

test('a favourite is there once, and nobody is told of a failure, when only the answer got lost', async () => {
  const favorites = openFavorites()
  await waitFor(() => expect(favorites.names()).toHaveLength(3))
  await platform.spoil({ kind: 'lost', method: 'POST', path, times: 1 })
  await act(() => favorites.now.addFavorite.mutateAsync(school))
  expect(favorites.names()).toEqual(['Home', 'Work', 'Westside Gym', 'School'])
  expect(showAlert).not.toHaveBeenCalled()
})

test('a change without a connection is refused at once, and keeps no other waiting', async () => {
  const favorites = openFavorites()
  await waitFor(() => expect(favorites.names()).toHaveLength(3))
  await platform.spoil({ kind: 'lost', method: 'POST', path, times: 1 })
  onlineManager.setOnline(false)

  await act(() => expect(favorites.now.addFavorite.mutateAsync(school)).rejects.toThrow())
  expect(showAlert).toHaveBeenCalledTimes(1)
  await act(async () => onlineManager.setOnline(true))
  await waitFor(() => expect(favorites.now.query.isFetching).toBe(false))
})

test.each([
  ['accepted', undefined, 4],
  ['refused', 400, 3],
])(
  'an add before the list is known, when %s, hides no other favourite',
  async (_, status, count) => {
    const favorites = openFavorites()
    if (status) await platform.spoil({ kind: 'error', status, method: 'POST', path, times: 1 })

    await act(() => favorites.now.addFavorite.mutateAsync(school).catch(() => undefined))
    await waitFor(() => expect(favorites.names()).toHaveLength(count))
  },
)
