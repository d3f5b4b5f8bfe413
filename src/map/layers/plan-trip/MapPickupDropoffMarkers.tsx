import { useMemo } from 'react'

import type { Point } from '@quillon/geometry/geoJson'

import { useMapFitToCoords } from './useMapFitToCoords'
import { geoJsonToCoords } from '../../camera/conversions'
import { MapMarker } from '../../markers/MapMarker'
import { MarkerTypes } from '../../markers/MarkerTypes'
import { LayerBoundary } from '../LayerBoundary'

type Props = { pickupLocation: Point; dropoffLocation: Point; shouldMoveMap?: boolean }

/** The two ends of a trip: a pin on each, over the circle that shows the exact place. */
export function MapPickupDropoffMarkers({
  pickupLocation,
  dropoffLocation,
  shouldMoveMap = true,
}: Props) {
  const ends = useMemo(
    () => [pickupLocation, dropoffLocation].map(geoJsonToCoords),
    [pickupLocation, dropoffLocation],
  )
  useMapFitToCoords(ends, null, { skip: !shouldMoveMap })
  const onTop = { zIndex: 1 }
  return (
    <LayerBoundary name="pickup and drop-off">
      <MapMarker location={pickupLocation} markerType={MarkerTypes.PickupMarker} />
      <MapMarker location={dropoffLocation} markerType={MarkerTypes.DropoffMarker} />
      <MapMarker location={dropoffLocation} markerType={MarkerTypes.EndMarker} style={onTop} />
      <MapMarker location={pickupLocation} markerType={MarkerTypes.StartMarker} style={onTop} />
    </LayerBoundary>
  )
}
