import { useState } from 'react'

import { mapHandlerKeys, type LayoutMapProps } from './mapProps'
import { usePropsRegistry } from './usePropsRegistry'
import { DEFAULT_DELTAS, DEFAULT_MAP_REGION } from '../camera/mapConstants'
import { findRider } from '../location/findRider'

/** How the map is when no screen says anything of it. */
export function getDefaultMapProps() {
  const { latitude, longitude } = findRider()?.coords ?? DEFAULT_MAP_REGION
  return {
    latitude,
    longitude,
    latitudeDelta: DEFAULT_DELTAS.latitudeDelta,
    showUserLocation: true,
    disableMovement: false,
    showMapCenterPin: false,
    isMapBottomSheetRepositioningEnabled: true,
  } satisfies LayoutMapProps
}

/** What the screens say of the shared map. */
export function useMapPropsRegistry() {
  const [defaults] = useState<LayoutMapProps>(getDefaultMapProps)
  return usePropsRegistry(defaults, mapHandlerKeys)
}
