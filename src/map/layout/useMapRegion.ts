import { useContext } from 'react'

import { MapRegionContext } from './MapLayoutContext'

/** Where the shared map last came to rest. */
export const useMapRegion = () => useContext(MapRegionContext)
