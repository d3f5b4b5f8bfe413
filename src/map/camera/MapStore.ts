/*
 * Holds the observable state of a map and passes camera commands on to whatever map the caller's
 * reference holds. The commands change nothing in the store: they do nothing without a map and
 * otherwise hand over to `cameraMoves`. State changes through the setters, and a new region brings
 * its zoom level along. The span for single points is kept apart from the region, so moving the
 * map doesn't alter it.
 */
import { makeAutoObservable, toJS } from 'mobx'
import { Dimensions } from 'react-native'

import type { EdgePadding, FitOptions, MapCoordinate, MapRegion } from '@/device/map-view/types'

import {
  calculateCoordinatesShift,
  defaultMoveMilliseconds,
  fitCoordinates,
  isNativeMapRef,
  moveToPoint,
  type AnyMapInstance,
  type PointOptions,
} from './cameraMoves'
import { DEFAULT_DELTAS, DEFAULT_MAP_REGION } from './mapConstants'
import { getZoomLevel } from './regions'

export type MapReference = { readonly current: AnyMapInstance | null | undefined }

const noPadding: EdgePadding = { top: 0, bottom: 0, left: 0, right: 0 }

/** What one map shows, for those that stand outside it. Its camera commands pass failures on. */
export class MapStoreClass {
  readonly name = 'MapStore'

  mapRegion = DEFAULT_MAP_REGION
  showUserLocation = true
  showNearbyTransitIndicator = false
  isPanning = false
  disableMovement = false
  mapPadding = noPadding
  /** The span that points are shown with. */
  latitudeDeltaValue = DEFAULT_DELTAS.latitudeDelta
  zoomLevel = getZoomLevel(DEFAULT_DELTAS.latitudeDelta)

  /**
   * The members set to false stay plain: the camera commands only read state, so they need not be
   * actions.
   */
  constructor() {
    makeAutoObservable(this, {
      name: false,
      fitMapToCoordinates: false,
      calculateCoordinatesShift: false,
      fitMapToCoordinate: false,
      cancelActiveAnimation: false,
    })
  }

  /* Camera */

  fitMapToCoordinates(
    { current: map }: MapReference,
    coordinates: readonly MapCoordinate[],
    options?: FitOptions,
  ) {
    // `toJS` hands the map plain objects in place of MobX's observable ones.
    if (map && coordinates.length > 0) fitCoordinates(map, toJS(coordinates), toJS(options))
  }

  calculateCoordinatesShift = calculateCoordinatesShift

  fitMapToCoordinate(
    { current: map }: MapReference,
    latitude: number,
    longitude: number,
    duration = defaultMoveMilliseconds,
    options?: PointOptions,
  ) {
    if (!map) return
    const point = { latitude, longitude }
    // The caller's options come last, so a `delta` among them wins over the store's span.
    moveToPoint(map, point, duration, { delta: this.latitudeDeltaValue, ...options })
  }

  /** Phones know no command for it, but a new movement ends the one before. */
  async cancelActiveAnimation({ current: map }: MapReference) {
    if (!map) return
    // Moves the camera to where it already is, within a millisecond, which takes the place of the
    // running animation.
    if (isNativeMapRef(map)) map.animateCamera(await map.getCamera(), { duration: 1 })
    else map.stop()
  }

  /* State */

  resetMap() {
    // Leaves the region and the user's location as they are; `clear` resets the region too.
    this.resetMapPadding()
    this.latitudeDeltaValue = DEFAULT_DELTAS.latitudeDelta
    this.zoomLevel = getZoomLevel(DEFAULT_DELTAS.latitudeDelta)
    this.disableMovement = false
  }

  resetMapPadding() {
    this.mapPadding = noPadding
  }

  setMapPadding(padding: EdgePadding) {
    this.mapPadding = padding
  }

  /** Keeps what a sheet covers free; its height is one in points or a share such as "45%". */
  adjustToBottomSheet(sheetHeight: number | string, padding: Partial<EdgePadding> = {}) {
    // "45%" is read as 45, so a window 800 points high gives 360.
    const height =
      typeof sheetHeight === 'number'
        ? sheetHeight
        : (Dimensions.get('window').height * Number.parseFloat(sheetHeight)) / 100
    // Starts from no padding, so nothing of an earlier sheet remains. A bottom padding is added to
    // the sheet's height, not replaced by it.
    this.mapPadding = { ...noPadding, ...padding, bottom: height + (padding.bottom ?? 0) }
  }

  setIsPanning(isPanning: boolean) {
    this.isPanning = isPanning
  }

  setMapRegion(region: MapRegion) {
    this.mapRegion = region
    this.zoomLevel = getZoomLevel(region.latitudeDelta)
  }

  setShowUserLocation(isShown: boolean) {
    this.showUserLocation = isShown
  }

  setShowNearbyTransitIndicator(isShown: boolean) {
    this.showNearbyTransitIndicator = isShown
  }

  clear() {
    this.mapRegion = DEFAULT_MAP_REGION
    this.resetMap()
  }
}

/** The map that the map's screens share. */
export const MapStore = new MapStoreClass()
