import type { Point } from '@quillon/geometry/geoJson'

import type { MapCoordinate } from '@/device/map-view/types'

/** One walk to draw. */
export type WalkingPolylineInfo = {
  startLocation: Point
  endLocation: Point
  /** As its record has it, in seconds or minutes: 0 is no walk at all. */
  walkingDuration: number
  walkingPolyline: MapCoordinate[]
  /** Whether it ends at a pickup that is shown as an area. */
  hasRadius: boolean
}
