/*
 * Links the stop markers to the home map: region and zoom level come from the map, the pin decides
 * where else to search and which stop is in focus, and a pressed stop is turned into a selection.
 */
import { useCallback, useMemo } from 'react'

import type { Stop } from '@quillon/api-client/records/stop'

import type { SelectPoint } from './HomeLayers'
import { useMapRegion } from '../../layout/useMapRegion'
import { useMapPinContext } from '../../pin/MapPinProvider'
import { MapStopMarkers } from '../stops/MapStopMarkers'

type Props = {
  hideStopsAtFavoriteLocations: boolean
  onStopsChanged: (stops: readonly Stop[]) => void
  onSelect: SelectPoint
}

/** Around a selected point, its stops are shown whatever the map shows. */
const spanAroundPin = { latitudeDelta: 0.003, longitudeDelta: 0.003 }

export function HomeStops({ onSelect, ...rest }: Props) {
  const { region, zoomLevel } = useMapRegion()
  const { mapPin } = useMapPinContext()
  // Memoized so that the search area stays the same object until the pin changes, however often
  // the map moves. Without a pin it is null.
  const aroundPin = useMemo(
    () =>
      mapPin ? { latitude: mapPin.latitude, longitude: mapPin.longitude, ...spanAroundPin } : null,
    [mapPin],
  )
  // Swaps the record's longitude and latitude into the order of a selection.
  const select = useCallback(
    ({ id, location: { coordinates } }: Stop) =>
      onSelect({ coordinates: [coordinates[1], coordinates[0]], stopId: id }),
    [onSelect],
  )
  return (
    <MapStopMarkers
      {...rest}
      mapRegion={region}
      zoomLevel={zoomLevel}
      searchOverride={aroundPin}
      focusedStopId={mapPin?.type === 'stop' ? mapPin.objectId : undefined}
      onStopPress={select}
    />
  )
}
