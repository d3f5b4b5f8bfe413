import type { Point } from '@quillon/geometry/geoJson'

import { Marker as DeviceMarker } from '@/device/map-view'
import type { MarkerProps as DeviceMarkerProps } from '@/device/map-view/types'

import { geoJsonToCoords } from '../camera/conversions'

export type MarkerProps = Omit<DeviceMarkerProps, 'coordinate'> & { coordinate: Point }

/** Every marker that stands at a record's location. Its body is drawn once: another look needs another key. */
export const Marker = ({ coordinate, tracksViewChanges = false, ...rest }: MarkerProps) => (
  <DeviceMarker
    {...rest}
    coordinate={geoJsonToCoords(coordinate)}
    tracksViewChanges={tracksViewChanges}
  />
)
