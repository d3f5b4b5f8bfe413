import { useEffect, useRef } from 'react'

import type { Position } from '@quillon/geometry/geoJson'

import { useLayoutMap } from '@/map/layout/useLayoutMap'
import { useMapPinContext } from '@/map/pin/MapPinProvider'

import type { PointObject } from './pointSelection'
import { closeUp, moveMilliseconds } from './useSelectPoint'

/** Leads the map to a screen's point, and marks it, for a rider who returns to it or came by a link. */
export function useShownPoint([longitude, latitude]: Position, object?: PointObject) {
  const { mapPin, setMapPin } = useMapPinContext()
  const point = useRef({ latitude, longitude, ...object })
  const isAway = useRef(!mapPin)
  const controller = useLayoutMap({
    // The screen may be there before the map.
    onMapLoad: () => isAway.current && controller.current?.fitToPoint(point.current, 0, closeUp),
  })

  useEffect(() => {
    setMapPin((pin) => pin ?? point.current)
    if (isAway.current) controller.current?.fitToPoint(point.current, moveMilliseconds, closeUp)
  }, [setMapPin, controller])
}
