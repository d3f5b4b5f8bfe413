import { useContext } from 'react'

import { MapLayoutContext, MapRegionContext } from './MapLayoutContext'

/** Where the shared map last came to rest. */
export const useMapRegion = () => useContext(MapRegionContext)

/** The same for handlers, which read it when they need it: a change renders nothing. */
export function useMapRegionRef() {
  const layout = useContext(MapLayoutContext)
  if (!layout) throw new Error('useMapRegionRef must be used within MapLayoutProvider')
  return layout.mapRegionRef
}
