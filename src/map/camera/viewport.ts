/*
 * Turns coordinates into a centre and zoom level for maps placed that way, and a moved map back
 * into a region with spans. Coordinates go through a Web Mercator square, where scale and centre
 * are plain sums, and the centre alone is turned back into degrees. Both functions take a zoom of
 * their own kind: the first gives fractions, the second hands on the rounded level of
 * getZoomLevel.
 */
import type { EdgePadding, MapCoordinate, MapRegion } from '@/device/map-view/types'

import { getCorners } from './cameraMoves'
import { DEFAULT_DELTAS, DEFAULT_FLY_TO_ZOOM_LEVEL } from './mapConstants'
import { getZoomLevel } from './regions'

/* For maps that are placed by zoom levels. */

type Viewport = { latitude: number; longitude: number; zoom: number }

/** Width of the whole earth at zoom level 0, in points. */
const worldSize = 512

/**
 * On a narrow 400 by 800 window the bottom takes 320 points and the top 80, which leaves 400 in
 * height and 320 in width.
 */
export const getPadding = (isWide: boolean, height: number, width: number): EdgePadding => ({
  top: height * 0.1,
  bottom: height * (isWide ? 0.1 : 0.4),
  left: width * (isWide ? 0.4 : 0.1),
  right: width * 0.1,
})

/** The earth as a square of side 1. */
const project = ({ latitude, longitude }: MapCoordinate) => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI),
})
const unproject = (x: number, y: number): MapCoordinate => ({
  latitude: (Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
})

/** Shows all coordinates, clear of what covers the edges. */
export function getNewViewportValues<Current extends Partial<Viewport>>(
  { coordinates }: { coordinates: readonly MapCoordinate[] },
  viewport: Current,
  isWide: boolean,
  height: number,
  width: number,
): Current & Viewport {
  const [only] = coordinates
  // One point has no extent to fit a scale to, so it gets a fixed zoom level.
  if (only && coordinates.length === 1) {
    return { ...viewport, ...only, zoom: DEFAULT_FLY_TO_ZOOM_LEVEL }
  }
  const [southWest, northEast] = getCorners(coordinates)
  // y grows to the south, so the start is the north-west corner and both differences come out
  // positive.
  const start = project({ latitude: northEast.lat, longitude: southWest.lng })
  const end = project({ latitude: southWest.lat, longitude: northEast.lng })
  const padding = getPadding(isWide, height, width)
  const scale = Math.min(
    (width - padding.left - padding.right) / (end.x - start.x),
    (height - padding.top - padding.bottom) / (end.y - start.y),
  )
  // Uneven padding moves the centre towards the wider side: with 400 left and 100 right it lies
  // 150 points west of the middle, so the coordinates appear right of it.
  const center = unproject(
    (start.x + end.x + (padding.right - padding.left) / scale) / 2,
    (start.y + end.y + (padding.bottom - padding.top) / scale) / 2,
  )
  // A scale of 1024 points for the whole earth is zoom level 1.
  return { ...viewport, ...center, zoom: Math.log2(scale / worldSize) }
}

export function onInteractionStateChange(
  isInteracting: boolean,
  callback: ((region: MapRegion, zoomLevel: number) => void) | undefined,
  { latitude, longitude, ...deltas }: MapCoordinate & Partial<MapRegion>,
) {
  if (!isInteracting || !callback) return
  // Spans that the map tells replace the default ones, so their order matters.
  const region = { latitude, longitude, ...DEFAULT_DELTAS, ...deltas }
  callback(region, getZoomLevel(region.latitudeDelta))
}
