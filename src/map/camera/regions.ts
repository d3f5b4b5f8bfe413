import { buildPoint, type Position } from '@quillon/geometry/geoJson'
import { distance } from '@quillon/geometry/measures'

import type { MapCoordinate, MapRegion } from '@/device/map-view/types'

import { DEFAULT_DELTAS, MAP_DELTA_STOP_MARKER_LIMIT, windowAspect } from './mapConstants'

const centeredMeters = 50

/** A span in the shape of the window. */
export const getLatitudeLongitudeDelta = (latitudeDelta = DEFAULT_DELTAS.latitudeDelta) => ({
  latitudeDelta,
  longitudeDelta: latitudeDelta * windowAspect,
})

/** 0 shows the whole earth; each step halves what is seen. */
export const getZoomLevel = (latitudeDelta: number) => Math.round(Math.log2(360 / latitudeDelta))

const roundTo = (value: number, digits: number) => Number(value.toFixed(digits))

/** Where maps that nearly agree are to count as the same. */
export const getRoundedRegion = (region: MapRegion, digits = 3): MapRegion => ({
  ...region,
  latitude: roundTo(region.latitude, digits),
  longitude: roundTo(region.longitude, digits),
})

export function getBoundingBox(region: MapRegion, scale = 1) {
  const { latitude, longitude, latitudeDelta } = region
  // Maps that reach over the 180th meridian may tell a span of the wrong sign.
  const longitudeDelta =
    region.longitudeDelta < -180 ? region.longitudeDelta + 360 : region.longitudeDelta
  return {
    minLng: longitude - (longitudeDelta / 2) * scale,
    minLat: latitude - (latitudeDelta / 2) * scale,
    maxLng: longitude + (longitudeDelta / 2) * scale,
    maxLat: latitude + (latitudeDelta / 2) * scale,
  }
}

export function isPointVisible([longitude, latitude]: Position, region: MapRegion): boolean {
  const { minLng, minLat, maxLng, maxLat } = getBoundingBox(region)
  return longitude >= minLng && longitude <= maxLng && latitude >= minLat && latitude <= maxLat
}

/** Whether the map rests on the rider. */
export function isCenteredOnUser(
  position: { coords: MapCoordinate } | null,
  { latitude, longitude }: MapCoordinate,
): boolean {
  if (!position) return false
  const rider = buildPoint(position.coords.longitude, position.coords.latitude)
  return distance(rider, buildPoint(longitude, latitude), { round: false }) <= centeredMeters
}

/** Whether the map shows clearly more or less of the earth than before. */
export const isZoomed = (before: MapRegion, { latitudeDelta }: MapRegion) =>
  Math.abs(Math.log2(latitudeDelta / before.latitudeDelta)) > 0.1

const centimetre = 1e-7

/** Maps tell the same place a little differently each time they come to rest there. */
export const isSameView = (one: MapRegion, other: MapRegion) =>
  (Object.keys(one) as (keyof MapRegion)[]).every(
    (key) => Math.abs(one[key] - other[key]) < centimetre,
  )

/** Whether the map is close enough to show single markers. */
export const areIndividualMarkersVisible = ({ latitudeDelta, longitudeDelta }: MapRegion) =>
  Math.max(latitudeDelta, longitudeDelta) <= MAP_DELTA_STOP_MARKER_LIMIT
