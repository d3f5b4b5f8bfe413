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

/** Records of trips have 0, 0 for places that they lack. With it in sight, a map shows half the earth. */
const isKnownPlace = ({ latitude, longitude }: MapCoordinate) => latitude !== 0 || longitude !== 0

/** Moves a map's camera. A map that fails to follow, or isn't there, leaves the caller undisturbed. */
export class MapController {
  static getBoundingBox = getCorners

  /** `onMove` hears of every movement before it begins. */
  constructor(
    readonly mapRef: AnyMapInstance | null | undefined,
    private readonly onMove?: () => void,
  ) {}

  fitToCoordinates(coordinates: readonly MapCoordinate[], options?: FitOptions) {
    const places = coordinates.filter(isKnownPlace)
    if (!this.mapRef || places.length === 0) return
    this.onMove?.()
    try {
      fitCoordinates(this.mapRef, places, options)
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
