import { Portal } from '@gorhom/portal'
import { useCallback, useEffect, useMemo, useRef } from 'react'

import { HomeLayers, type MapPointSelection, type ShownLayers } from './HomeLayers'
import { PortalHosts } from '../../layout/portalHosts'
import { useLayoutMap } from '../../layout/useLayoutMap'
import { useStableLayoutMapDependency } from '../../layout/useStableLayoutMapDependency'
import { useMapPinContext, type MapPin } from '../../pin/MapPinProvider'

export type HomeMapProps = ShownLayers & {
  /** Called without a point when the rider is done with the present one. */
  onPointSelected?: (point?: MapPointSelection) => void
}

/**
 * What the shared map shows for a screen around the rider's places, and what is pressed there. It
 * stands in the screen and draws into the map by itself.
 */
export function HomeMap({
  showFixedRouteShapes = true,
  showVehicleRentalStations = true,
  showStops = true,
  showFavorites = true,
  onPointSelected,
}: HomeMapProps) {
  const { mapPin, setMapPin } = useMapPinContext()
  const latestRef = useStableLayoutMapDependency({ mapPin, onPointSelected })
  const lastSelection = useRef<{ pinBefore: MapPin | undefined }>(undefined)

  const select = useCallback(
    (point?: MapPointSelection) => {
      lastSelection.current = { pinBefore: latestRef.current.mapPin }
      latestRef.current.onPointSelected?.(point)
    },
    [latestRef],
  )

  useLayoutMap(
    {
      onPress({ latitude, longitude }) {
        select(latestRef.current.mapPin ? undefined : { coordinates: [latitude, longitude] })
      },
      onLongPress: ({ latitude, longitude }) => select({ coordinates: [latitude, longitude] }),
    },
    [select, latestRef],
  )

  useEffect(
    () => () => {
      const selection = lastSelection.current
      // A pin that was set by a new selection stays: it belongs to the screen that opens next.
      setMapPin((pin) => (selection && pin !== selection.pinBefore ? pin : undefined))
    },
    [setMapPin],
  )

  // The next screen's map takes the place of this one, so that what both show stays drawn.
  const layers = useMemo(
    () => (
      <HomeLayers
        key="home"
        showFixedRouteShapes={showFixedRouteShapes}
        showVehicleRentalStations={showVehicleRentalStations}
        showStops={showStops}
        showFavorites={showFavorites}
        onSelect={select}
      />
    ),
    [showFixedRouteShapes, showVehicleRentalStations, showStops, showFavorites, select],
  )
  return <Portal hostName={PortalHosts.Map}>{layers}</Portal>
}
