/*
 * Turns a GeoJSON point into the map view's coordinates and passes it to the gliding marker, with
 * this app's names for the glide's duration and callbacks. Without a duration, a glide takes
 * `VEHICLE_LOCATION_UPDATE_INTERVAL_MS`.
 */
import type { Point } from '@quillon/geometry/geoJson'

import { GlidingMarker } from '@/device/map-view'
import type { GlidingMarkerProps } from '@/device/map-view/types'

import { geoJsonToCoords } from '../camera/conversions'
import { VEHICLE_LOCATION_UPDATE_INTERVAL_MS } from '../live-vehicle/vehicleDisplay'

/**
 * The device marker's own forms of these props are set below, so callers can't pass them through
 * `rest`.
 */
type Props = Omit<
  GlidingMarkerProps,
  'coordinate' | 'glideMilliseconds' | 'onGlideStart' | 'onGlideEnd'
> & {
  coordinate: Point
  animationDuration?: number
  onAnimationStart?: () => void
  onAnimationEnd?: () => void
}

/** A marker that glides to each new place instead of jumping. */
export const ImageMarkerAnimated = ({
  coordinate,
  animationDuration = VEHICLE_LOCATION_UPDATE_INTERVAL_MS,
  onAnimationStart,
  onAnimationEnd,
  ...rest
}: Props) => (
  <GlidingMarker
    {...rest}
    coordinate={geoJsonToCoords(coordinate)}
    glideMilliseconds={animationDuration}
    onGlideStart={onAnimationStart}
    onGlideEnd={onAnimationEnd}
  />
)
