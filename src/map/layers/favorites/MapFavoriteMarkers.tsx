/*
 * Draws a marker for each favourite whose place isn't taken by something else, and tells the
 * parent whether favourites are still loading. Favourites come from their provider, lose those at
 * excludeLocations, and are gathered by key before they become memoized markers that hand the
 * whole record back when pressed.
 */
import { memo, useEffect, useMemo } from 'react'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import type { Point } from '@quillon/geometry/geoJson'

import { useFavorites } from '@/app-screens/favorites/queries/FavoritesProvider'
import { FavoritesHelper } from '@/app-screens/favorites/rules/FavoritesHelper'

import { FocusableMarker, smallPinOffset } from '../../markers/FocusableMarker'
import { Marker } from '../../markers/Marker'
import { withoutThoseAt } from '../samePlace'

type Props = {
  /** Where something else is drawn already. */
  excludeLocations: readonly Point[]
  onFavoritesLoadingStateChanged?: (isLoading: boolean) => void
  onFavoritePress?: (favorite: FavoriteLocation) => void
}

/** The rider's favourite places. */
export const MapFavoriteMarkers = memo(function MapFavoriteMarkers({
  excludeLocations,
  onFavoritesLoadingStateChanged,
  onFavoritePress,
}: Props) {
  const { favorites, isLoading } = useFavorites()
  // The parent is told after drawing, on mounting and whenever the state or the callback changes;
  // a callback made anew on each render would be called each time.
  useEffect(
    () => onFavoritesLoadingStateChanged?.(isLoading),
    [isLoading, onFavoritesLoadingStateChanged],
  )
  const shown = useMemo(() => {
    const places = withoutThoseAt(favorites, excludeLocations)
    // Favourites of one type at the same coordinates share a key, and React needs keys to be
    // unique. The Map keeps the last such record, in the place of the first.
    return new Map(places.map((favorite) => [toKey(favorite), favorite]))
  }, [favorites, excludeLocations])

  return [...shown].map(([key, favorite]) => (
    <FavoriteMarker key={key} favorite={favorite} onPress={onFavoritePress} />
  ))
})

/**
 * onPress takes the favourite as an argument, so that all markers can share one function and memo
 * can skip those that haven't changed.
 */
type MarkerProps = { favorite: FavoriteLocation; onPress?: (favorite: FavoriteLocation) => void }

/** Stays as it is while stops come and go. */
const FavoriteMarker = memo(function FavoriteMarker({ favorite, onPress }: MarkerProps) {
  return (
    <Marker
      testID={`map-favorite-marker-${favorite.id}`}
      coordinate={favorite.location}
      centerOffset={smallPinOffset}
      stopPropagation
      onPress={() => onPress?.(favorite)}
    >
      <FocusableMarker isFocused icon={FavoritesHelper.mapFavoriteTypeToIcon(favorite.type)} />
    </Marker>
  )
})

/** A new favourite gets another id once the platform has agreed to it, and keeps its marker. */
const toKey = ({ type, location: { coordinates } }: FavoriteLocation) =>
  `map-favorite-marker-${coordinates[1]}-${coordinates[0]}-${type}`
