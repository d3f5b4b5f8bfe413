import type { MapCoordinate } from './types'

export type Corner = { lng: number; lat: number }

/**
 * The south-western and the north-eastern corner of all coordinates. An agency's zones and bus lines
 * have more of them than a function takes as arguments.
 */
export function cornersAround(coordinates: readonly MapCoordinate[]): [Corner, Corner] {
  const southWest = { lng: Infinity, lat: Infinity }
  const northEast = { lng: -Infinity, lat: -Infinity }
  for (const { latitude, longitude } of coordinates) {
    southWest.lng = Math.min(southWest.lng, longitude)
    southWest.lat = Math.min(southWest.lat, latitude)
    northEast.lng = Math.max(northEast.lng, longitude)
    northEast.lat = Math.max(northEast.lat, latitude)
  }
  return [southWest, northEast]
}
