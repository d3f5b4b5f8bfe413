import { useEffect, useMemo, useState } from 'react'

import type { MapCoordinate } from '@/device/map-view/types'
import { useLayoutMap } from '@/map/layout/useLayoutMap'
import { useMapRegionRef } from '@/map/layout/useMapRegion'

const toPoint = ({ latitude, longitude }: MapCoordinate): MapCoordinate => ({ latitude, longitude })

/**
 * Puts a pin over the middle of the shared map, which moves under it, and tells the point there. Opens
 * over the given point, else where the map is.
 */
export function usePointUnderPin({ latitude, longitude }: Partial<MapCoordinate>) {
  const settled = useMapRegionRef()
  const start = useMemo(
    () => (latitude && longitude ? { latitude, longitude } : undefined),
    [latitude, longitude],
  )
  const [shown, setShown] = useState(start)
  const [point, setPoint] = useState(() => start ?? toPoint(settled.current.region))
  const [isMoving, setMoving] = useState(false)
  // The rider may return with another place.
  if (start !== shown) {
    setShown(start)
    if (start) setPoint(start)
  }

  const fit = () => start && controller.current?.fitToPoint(start)
  const controller = useLayoutMap(
    {
      showMapCenterPin: true,
      isMapBottomSheetRepositioningEnabled: false,
      // The screen may be there before the map.
      onMapLoad: fit,
      onMapInteraction: () => setMoving(true),
      onRegionChangeComplete(region) {
        setPoint(toPoint(region))
        setMoving(false)
      },
    },
    [start],
  )
  useEffect(() => {
    if (start) controller.current?.fitToPoint(start)
  }, [start, controller])

  return { point, isMoving }
}
