/*
 * Stacks the layers of the home map and passes them one onSelect, through which a pressed marker
 * reports its point. Layers read the region and the pin from context, so the memoized parent
 * needn't redraw for them. Boundaries stand around single layers, so an error costs one of them;
 * stops and favourites bring their own.
 */
import { memo } from 'react'

import { RentalStations } from './RentalStations'
import { RouteShapes } from './RouteShapes'
import { SelectedPoint } from './SelectedPoint'
import { StopsAndFavorites } from './StopsAndFavorites'
import { MapServiceAreas } from '../../service-areas/MapServiceAreas'
import { LayerBoundary } from '../LayerBoundary'

/**
 * The latitude comes first here, unlike in GeoJSON positions, so markers must swap the two.
 */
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

/**
 * Called without a point, it ends the present selection.
 */
export type SelectPoint = (point?: MapPointSelection) => void

/**
 * There are no defaults here: the caller must settle each flag.
 */
type Props = Required<ShownLayers> & { onSelect: SelectPoint }

export const HomeLayers = memo(function HomeLayers({
  showFixedRouteShapes,
  showVehicleRentalStations,
  showStops,
  showFavorites,
  onSelect,
}: Props) {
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
      <StopsAndFavorites showStops={showStops} showFavorites={showFavorites} onSelect={onSelect} />
      {showVehicleRentalStations && (
        <LayerBoundary name="rental stations">
          <RentalStations onSelect={onSelect} />
        </LayerBoundary>
      )}
    </>
  )
})
