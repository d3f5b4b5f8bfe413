import { HapticsHelper } from '@/design-system/pressables/HapticsHelper'
import { ImpactStyle } from '@/device/haptics/types'
import type { MapPointSelection } from '@/map/layers/home/HomeLayers'
import { useLayoutMap } from '@/map/layout/useLayoutMap'
import { useSetMapPin } from '@/map/pin/MapPinProvider'

import { getObjectAt } from './pointSelection'

export const moveMilliseconds = 750
export const closeUp = { delta: 0.003, zoom: 18 }

/** Lets `open` show what the rider has selected on the map, and marks it there. */
export function useSelectPoint(open: (point: MapPointSelection) => void) {
  const controller = useLayoutMap()
  const setMapPin = useSetMapPin()

  return (point: MapPointSelection) => {
    const [latitude, longitude] = point.coordinates
    open(point)
    HapticsHelper.impact(ImpactStyle.Rigid)
    controller.current?.fitToPoint({ latitude, longitude }, moveMilliseconds, closeUp)
    setMapPin({ latitude, longitude, ...getObjectAt(point) })
  }
}
