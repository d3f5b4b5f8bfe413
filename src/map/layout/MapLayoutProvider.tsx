import { useCallback, useState, type ReactNode } from 'react'

import { MapRegionContext, type SettledRegion } from './MapLayoutContext'
import { SharedMap } from './SharedMap'
import { getDefaultMapProps } from './useMapPropsRegistry'
import { useStableLayoutMapDependency } from './useStableLayoutMapDependency'
import { DEFAULT_MAP_REGION } from '../camera/mapConstants'
import { getZoomLevel, isSameView } from '../camera/regions'

function getStartRegion(): SettledRegion {
  const { latitude, longitude, latitudeDelta } = getDefaultMapProps()
  return {
    region: { ...DEFAULT_MAP_REGION, latitude, longitude, latitudeDelta },
    zoomLevel: getZoomLevel(latitudeDelta),
  }
}

/**
 * The one map and the one sheet of all map screens. The screen that is shown stands in the sheet; it
 * says how both are to be, draws into the map by portals and moves the camera.
 */
export function MapLayoutProvider({ children }: { children: ReactNode }) {
  const [settled, setSettled] = useState(getStartRegion)
  const mapRegionRef = useStableLayoutMapDependency(settled)
  // If the map rests at the same place again, the region stays the same object and no layer loads.
  const settle = useCallback(
    (next: SettledRegion) =>
      setSettled((current) => (isSameView(current.region, next.region) ? current : next)),
    [],
  )
  return (
    <MapRegionContext.Provider value={settled}>
      <SharedMap mapRegionRef={mapRegionRef} onSettle={settle}>
        {children}
      </SharedMap>
    </MapRegionContext.Provider>
  )
}
