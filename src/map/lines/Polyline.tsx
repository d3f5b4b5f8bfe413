import { applyOpacity } from '@/design-system/theme/applyOpacity'
import { Polyline as DevicePolyline } from '@/device/map-view'
import type { PolylineProps as DevicePolylineProps } from '@/device/map-view/types'

export type PolylineProps = DevicePolylineProps & { opacity?: number }

/** Phones' maps fade a line only by its colour. */
export const Polyline = ({ strokeColor = '#000000', opacity = 1, ...rest }: PolylineProps) => (
  <DevicePolyline
    {...rest}
    strokeColor={opacity < 1 ? applyOpacity(strokeColor, opacity) : strokeColor}
  />
)
