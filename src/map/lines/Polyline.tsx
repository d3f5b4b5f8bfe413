import { Polyline as DevicePolyline } from '@/device/map-view'
import type { PolylineProps as DevicePolylineProps } from '@/device/map-view/types'

export type PolylineProps = Omit<DevicePolylineProps, 'style'> & { opacity?: number }

export const Polyline = ({ opacity, ...rest }: PolylineProps) => (
  <DevicePolyline {...rest} style={{ opacity }} />
)
