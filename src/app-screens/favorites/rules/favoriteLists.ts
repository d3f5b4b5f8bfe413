import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'

import { toCoordinateText } from '@/app-screens/poi/rules/coordinateText'

/** Home first, then work, then all others; each group as the platform lists it. */
export function sortFavorites<Favorite extends Pick<FavoriteLocation, 'type'>>(
  favorites: readonly Favorite[],
): Favorite[] {
  const rank = ({ type }: Favorite) =>
    type === FavoriteLocationType.Home ? 0 : type === FavoriteLocationType.Work ? 1 : 2
  return [...favorites].sort((a, b) => rank(a) - rank(b))
}

/** The first that has this address or this name. An empty text says nothing about a place. */
export function findByAddressOrName<Favorite extends Pick<FavoriteLocation, 'address' | 'name'>>(
  favorites: readonly Favorite[],
  address?: string | null,
  name?: string | null,
): Favorite | undefined {
  return favorites.find(
    (each) => (address && each.address === address) || (name && each.name === name),
  )
}

/** Where a point without an address was kept, its place on earth is all that is known. */
export function getFavoriteLabel({
  name,
  address,
  location,
}: Pick<FavoriteLocation, 'name' | 'address' | 'location'>) {
  const [longitude, latitude] = location.coordinates
  return name || address || toCoordinateText(latitude, longitude)
}

const temporary = 'temp-'

export const buildTemporaryId = () => `${temporary}${Date.now()}`

/** Whether the platform still has to confirm it. It knows no such id, so nothing opens it. */
export const isBeingAdded = ({ id }: Pick<FavoriteLocation, 'id'>) => id.startsWith(temporary)
