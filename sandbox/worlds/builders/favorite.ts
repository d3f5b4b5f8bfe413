import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'

import type { Agency, World } from '../../core/World'
import { addressAt, textOf, toPosition } from '../../town'
import type { Metres } from '../../town/plane'

/** Adds a favourite place of a rider, by default under its address alone. */
export function addFavorite(
  world: World,
  agency: Agency,
  rider: { id: string },
  point: Metres,
  given: Partial<FavoriteLocation> = {},
): FavoriteLocation {
  const address = addressAt(point)
  return agency.favoriteLocations.add({
    ...world.stamp(),
    userId: rider.id,
    type: 'other',
    name: null,
    address: address ? textOf(address) : '',
    location: { type: 'Point', coordinates: toPosition(point) },
    locationNotes: null,
    ...given,
  })
}
