import { useState } from 'react'

import { useLayoutMap } from './useLayoutMap'
import { useMapRegion } from './useMapRegion'

/** The shared map's region, and whether the rider is dragging it away from there. */
export function useMapRegionObserver() {
  const settled = useMapRegion()
  const [isPanning, setIsPanning] = useState(false)
  const mapController = useLayoutMap({
    onRegionChangeComplete: () => setIsPanning(false),
    onPanDrag: () => setIsPanning(true),
  })
  return { ...settled, isPanning, mapController }
}
