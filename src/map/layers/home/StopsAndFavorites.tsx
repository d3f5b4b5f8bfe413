/*
 * Keeps stops and favourites from being drawn on top of each other. The stop layer is told to
 * leave out stops at favourites and reports those it shows; their locations then go to the
 * favourites as places to avoid. The state between the two lives here, as neither layer knows the
 * other.
 */
import { useCallback, useMemo, useState } from 'react'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import type { Stop } from '@quillon/api-client/records/stop'

import type { SelectPoint } from './HomeLayers'
import { HomeStops } from './HomeStops'
import { MapFavoriteMarkers } from '../favorites/MapFavoriteMarkers'
import { LayerBoundary } from '../LayerBoundary'

type Props = { showStops: boolean; showFavorites: boolean; onSelect: SelectPoint }

/**
 * One shared array, so that the first state isn't a new object on each render.
 */
const noStops: readonly Stop[] = []

/** Two layers that give way to each other, so that a place has one marker. */
export function StopsAndFavorites({ showStops, showFavorites, onSelect }: Props) {
  const [shownStops, setShownStops] = useState(noStops)
  // The last reported stops outlive a hidden stop layer, so they are passed over then, and
  // favourites at those places appear again.
  const stopLocations = useMemo(
    () => (showStops ? shownStops.map(({ location }) => location) : []),
    [showStops, shownStops],
  )
  const selectFavorite = useCallback(
    ({ id, location: { coordinates } }: FavoriteLocation) =>
      onSelect({ coordinates: [coordinates[1], coordinates[0]], favoriteId: id }),
    [onSelect],
  )
  return (
    <>
      {showStops && (
        <LayerBoundary name="stops">
          <HomeStops
            hideStopsAtFavoriteLocations={showFavorites}
            onStopsChanged={setShownStops}
            onSelect={onSelect}
          />
        </LayerBoundary>
      )}
      {showFavorites && (
        <LayerBoundary name="favourites">
          <MapFavoriteMarkers excludeLocations={stopLocations} onFavoritePress={selectFavorite} />
        </LayerBoundary>
      )}
    </>
  )
}
