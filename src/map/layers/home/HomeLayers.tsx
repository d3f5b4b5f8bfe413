import { memo, useMemo, useState } from 'react'

import type { Stop } from '@quillon/api-client/records/stop'

import { HomeStops } from './HomeStops'
import { RentalStations } from './RentalStations'
import { RouteShapes } from './RouteShapes'
import { SelectedPoint } from './SelectedPoint'
import { MapServiceAreas } from '../../service-areas/MapServiceAreas'
import { MapFavoriteMarkers } from '../favorites/MapFavoriteMarkers'
import { LayerBoundary } from '../LayerBoundary'

export type MapPointSelection = {
  coordinates: [latitude: number, longitude: number]
  /* At most one of these; a mere point has none. */
  stopId?: string
  stationId?: string
  favoriteId?: string
}

/** All are shown unless told otherwise. */
export type ShownLayers = {
  showFixedRouteShapes?: boolean
  showVehicleRentalStations?: boolean
  showStops?: boolean
  showFavorites?: boolean
}

export type SelectPoint = (point?: MapPointSelection) => void

type Props = Required<ShownLayers> & { onSelect: SelectPoint }

const noStops: readonly Stop[] = []

export const HomeLayers = memo(function HomeLayers({
  showFixedRouteShapes,
  showVehicleRentalStations,
  showStops,
  showFavorites,
  onSelect,
}: Props) {
  const [shownStops, setShownStops] = useState(noStops)
  const stopLocations = useMemo(
    () => (showStops ? shownStops.map(({ location }) => location) : []),
    [showStops, shownStops],
  )
  const selectFavorite = useMemo(
    () =>
      ({ id, location: { coordinates } }: { id: string; location: Stop['location'] }) =>
        onSelect({ coordinates: [coordinates[1], coordinates[0]], favoriteId: id }),
    [onSelect],
  )

  return (
    <>
      <LayerBoundary name="service areas">
        <MapServiceAreas />
      </LayerBoundary>
      {showFixedRouteShapes && (
        <LayerBoundary name="route shapes">
          <RouteShapes />
        </LayerBoundary>
      )}
      <LayerBoundary name="selected point">
        <SelectedPoint onSelect={onSelect} />
      </LayerBoundary>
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
      {showVehicleRentalStations && (
        <LayerBoundary name="rental stations">
          <RentalStations onSelect={onSelect} />
        </LayerBoundary>
      )}
    </>
  )
})
