import type { NewFavoriteLocation } from '@quillon/api-client/client/favoriteLocations'
import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'
import { arePointsEqual } from '@quillon/geometry/equality'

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

/** Whether the platform holds what the rider wanted to keep. */
export const isSameFavorite = (stored: FavoriteLocation, wanted: NewFavoriteLocation) =>
  stored.type === wanted.type &&
  stored.address === wanted.address &&
  (stored.name || '') === (wanted.name || '') &&
  (stored.locationNotes || '') === (wanted.locationNotes || '') &&
  arePointsEqual(stored.location, wanted.location)

/** The name or address, of which a blank is neither; a point that was saved without them shows its coordinates. */
export function getFavoriteLabel({
  name,
  address,
  location,
}: Pick<FavoriteLocation, 'name' | 'address' | 'location'>) {
  const [longitude, latitude] = location.coordinates
  return name?.trim() || address?.trim() || toCoordinateText(latitude, longitude)
}

const temporary = 'temp-'

export const buildTemporaryId = () => `${temporary}${Date.now()}`

/**
 * Whether the platform still has to confirm it. Until then the id is the app's own, and no screen
 * can be opened with it.
 */
export const isBeingAdded = ({ id }: Pick<FavoriteLocation, 'id'>) => id.startsWith(temporary)
