import { useMemo, useRef, useState } from 'react'

import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import type { MapCoordinate } from '@/device/map-view/types'

import type { MapSettings } from '../layout/mapProps'
import { useLayoutMap } from '../layout/useLayoutMap'
import { useMapRegionRef } from '../layout/useMapRegion'

const toPoint = ({ latitude, longitude }: MapCoordinate): MapCoordinate => ({ latitude, longitude })

type Options = Pick<MapSettings, 'mapCenterPinProps'> & {
  /** Whether the pin keeps to the middle of what the sheet leaves free. */
  isMapBottomSheetRepositioningEnabled?: boolean
}

/**
 * Puts a pin over the middle of the shared map, which the rider moves under it, and tells the point
 * there. Opens over the given point, else where the map is.
 */
export function usePointUnderPin(
  { latitude, longitude }: Partial<MapCoordinate>,
  options: Options = {},
) {
  const settled = useMapRegionRef()
  const start = useMemo(
    () => (latitude && longitude ? { latitude, longitude } : undefined),
    [latitude, longitude],
  )
  const [shown, setShown] = useState(start)
  const [point, setPoint] = useState(() => start ?? toPoint(settled.current.region))
  const [isMoving, setMoving] = useState(false)
  const [isMoved, setMoved] = useState(false)
  // The rider may return with another place.
  if (start !== shown) {
    setShown(start)
    setMoved(false)
    if (start) setPoint(start)
  }

  /** Also the app moves the map, and ends beside the exact point. */
  const isTakenFromMap = useRef(!start)
  const controller = useLayoutMap(
    {
      ...options,
      showMapCenterPin: true,
      followUserLocation: false,
      // The screen may be there before the map.
      onMapLoad: () => start && controller.current?.fitToPoint(start),
      onPanDrag() {
        isTakenFromMap.current = true
        setMoving(true)
        setMoved(true)
      },
      onRegionChangeComplete(region) {
        setMoving(false)
        if (isTakenFromMap.current) setPoint(toPoint(region))
      },
    },
    [start],
  )
  const led = useRef<MapCoordinate>(undefined)
  // Before it has focus, home may still lead the map to the rider: a link passes there on its way.
  useFocusCallback(() => {
    if (start === led.current) return
    led.current = start
    isTakenFromMap.current = !start
    if (start) controller.current?.fitToPoint(start)
  }, [start, controller])

  return {
    point,
    isMoving,
    /** Whether the rider has moved the map since it opened. */
    isMoved,
  }
}
