import { useEffect } from 'react'

import type { MapCoordinate } from '@/device/map-view/types'
import { useLayoutMap } from '@/map/layout/useLayoutMap'
import { useStableLayoutMapDependency } from '@/map/layout/useStableLayoutMapDependency'

const moveMilliseconds = 750

/** Leads the map to the stop once its place is known. */
export function useStopInSight(stop: MapCoordinate | undefined) {
  const latest = useStableLayoutMapDependency(stop)
  const controller = useLayoutMap({
    // The place may be known before the map is there.
    onMapLoad: () => latest.current && controller.current?.fitToPoint(latest.current, 0),
  })
  const { latitude, longitude } = stop ?? {}
  useEffect(() => {
    if (latitude === undefined || longitude === undefined) return
    controller.current?.fitToPoint({ latitude, longitude }, moveMilliseconds)
  }, [latitude, longitude, controller])
}
