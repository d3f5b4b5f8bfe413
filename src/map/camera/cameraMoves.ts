/*
 * Gives the two kinds of map one set of camera moves. `isNativeMapRef` decides which kind it is,
 * and each move then takes either a region with spans in degrees or a centre with a zoom level.
 * Nothing is caught here: `MapController` turns failures into warnings, while `MapStore` lets them
 * through.
 */
import { cornersAround, type Corner } from '@/device/map-view/cornersAround'
import type {
  EdgePadding,
  FitOptions,
  MapCoordinate,
  MapInstance,
  MapRegion,
} from '@/device/map-view/types'

import { DEFAULT_DELTAS, DEFAULT_FLY_TO_ZOOM_LEVEL } from './mapConstants'

type Move = { duration: number; padding: number }

/** A map that knows zoom levels and corners instead of regions. */
export type ZoomMapInstance = {
  flyTo: (target: Move & { center: Corner; zoom: number }) => void
  fitBounds: (corners: [Corner, Corner], options: Move) => void
  stop: () => void
}

export type AnyMapInstance = MapInstance | ZoomMapInstance

export type PointOptions = {
  /** The span to show, in degrees. */
  delta?: number
  /** Moves the point out of the middle, by fractions of the span. */
  mobileShift?: Partial<EdgePadding>
  /** Instead of a span and a shift, on maps with zoom levels. */
  zoom?: number
  webPadding?: number
}

export const defaultMoveMilliseconds = 750
const zoomMapPadding = 75

export const isNativeMapRef = (map: AnyMapInstance): map is MapInstance => 'animateToRegion' in map

/**
 * With a span of 0.004 and a `bottom` of 0.5, latitude 45.36 becomes 45.361. Equal fractions at
 * opposite edges cancel out, and the spans stay as they are.
 */
export function calculateCoordinatesShift(
  region: MapRegion,
  { top = 0, bottom = 0, left = 0, right = 0 }: Partial<EdgePadding>,
): MapRegion {
  return {
    ...region,
    latitude: region.latitude + (region.latitudeDelta * (bottom - top)) / 2,
    longitude: region.longitude + (region.longitudeDelta * (right - left)) / 2,
  }
}

/** The south-western and the north-eastern corner of all coordinates. */
export function getCorners(coordinates: readonly MapCoordinate[]): [Corner, Corner] {
  // Hence a map with zoom levels can't be fitted to a single coordinate, while one with regions is
  // handed whatever comes.
  if (coordinates.length < 2) {
    throw new Error(
      'Not enough coordinates to calculate bounding box. Requires at least 2 coordinates.',
    )
  }
  return cornersAround(coordinates)
}

export function fitCoordinates(
  map: AnyMapInstance,
  coordinates: readonly MapCoordinate[],
  options: FitOptions = {},
) {
  if (isNativeMapRef(map)) return map.fitToCoordinates([...coordinates], options)
  // Of the options, maps with zoom levels heed only `animated`; their padding is fixed.
  const duration = options.animated ? defaultMoveMilliseconds : 0
  map.fitBounds(getCorners(coordinates), { padding: zoomMapPadding, duration })
}

export function moveToPoint(
  map: AnyMapInstance,
  { latitude, longitude }: MapCoordinate,
  duration: number,
  options: PointOptions = {},
) {
  // `delta` and `mobileShift` have no effect on maps with zoom levels, nor `zoom` and `webPadding`
  // on the others.
  const { delta = DEFAULT_DELTAS.latitudeDelta, mobileShift, webPadding = 0 } = options
  if (!isNativeMapRef(map)) {
    const { zoom = DEFAULT_FLY_TO_ZOOM_LEVEL } = options
    const center = { lng: longitude, lat: latitude }
    return map.flyTo({ center, zoom, padding: webPadding, duration })
  }
  const region = { latitude, longitude, latitudeDelta: delta, longitudeDelta: delta }
  map.animateToRegion(
    mobileShift ? calculateCoordinatesShift(region, mobileShift) : region,
    duration,
  )
}
