import { queryOptions } from '@tanstack/react-query'

import { nameLinkedPlace } from '@/app-core/links/nameLinkedPlace'
import { queryClient } from '@/app-core/queries/queryClient'
import type { LocatedPlace } from '@/app-screens/search/queries/locateWithAddress'

type Point = { latitude: number; longitude: number }
type Named = Pick<LocatedPlace, 'address' | 'name'>

/**
 * What a new favourite's place is called. The editor's address tells only where it lies: anybody can write
 * one, and call a place what it isn't.
 */
export const newFavoritePlaceQuery = ({ latitude, longitude }: Point) =>
  queryOptions({
    queryKey: ['newFavoritePlace', latitude, longitude],
    async queryFn(): Promise<Named> {
      const address = await nameLinkedPlace({ latitude, longitude })
      return { address, name: address }
    },
    staleTime: Infinity,
    networkMode: 'always',
  })

/** What the rider has just chosen isn't looked up. */
export const keepChosenPlace = (point: Point, { address, name }: Named) =>
  queryClient.setQueryData(newFavoritePlaceQuery(point).queryKey, { address, name })
