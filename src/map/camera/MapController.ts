import { Logger } from '@/app-core/logging/Logger'
import type { FitOptions, MapCoordinate } from '@/device/map-view/types'

import {
  calculateCoordinatesShift,
  defaultMoveMilliseconds,
  fitCoordinates,
  getCorners,
  moveToPoint,
  type AnyMapInstance,
  type PointOptions,
} from './cameraMoves'

/** Moves a map's camera. A map that fails to follow, or isn't there, leaves the caller undisturbed. */
export class MapController {
  static getBoundingBox = getCorners

  /** `onMove` hears of every movement before it begins. */
  constructor(
    readonly mapRef: AnyMapInstance | null | undefined,
    private readonly onMove?: () => void,
  ) {}

  fitToCoordinates(coordinates: readonly MapCoordinate[], options?: FitOptions) {
    if (!this.mapRef || coordinates.length === 0) return
    this.onMove?.()
    try {
      fitCoordinates(this.mapRef, coordinates, options)
    } catch (error) {
      Logger.warn('Failed to fit to coordinates', { error })
    }
  }

  fitToPoint(point: MapCoordinate, duration = defaultMoveMilliseconds, options?: PointOptions) {
    if (!this.mapRef) return
    this.onMove?.()
    try {
      moveToPoint(this.mapRef, point, duration, options)
    } catch (error) {
      Logger.warn('Failed to fit to point', { error })
    }
  }

  calculateCoordinatesShift = calculateCoordinatesShift
}
