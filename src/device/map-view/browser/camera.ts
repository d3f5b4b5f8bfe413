import type { Map as Engine } from 'maplibre-gl'

import { cornersAround } from '../cornersAround'
import { shrinkToFit } from '../shrinkToFit'
import type { FitOptions, MapCamera, MapCoordinate, MapInstance, MapRegion } from '../types'

type Corners = [southWest: [number, number], northEast: [number, number]]

/** Nobody needs to see a single point closer than this. */
const closestFit = 17
const fittingMilliseconds = 500
/** With the same id, a movement that replaces another one doesn't report the end of that. */
const onwards = { easeId: 'app', linear: true }

export const toCorners = (region: MapRegion): Corners => {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region
  return [
    [longitude - longitudeDelta / 2, latitude - latitudeDelta / 2],
    [longitude + longitudeDelta / 2, latitude + latitudeDelta / 2],
  ]
}

/** What is really visible, which is more than was asked for where the shapes differ. */
export function readRegion(map: Engine): MapRegion {
  const center = map.getCenter()
  const bounds = map.getBounds()
  return {
    latitude: center.lat,
    longitude: center.lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  }
}

/** In points; a map that another screen hides has its size in its canvas only. */
function readSize(map: Engine) {
  const { width, height } = map.getCanvas()
  const ratio = map.getPixelRatio()
  return { width: width / ratio, height: height / ratio }
}

/** The phones' camera methods for the browser's map. */
export const buildMapInstance = (map: Engine): MapInstance => ({
  animateToRegion: (region, duration = fittingMilliseconds) =>
    void map.fitBounds(toCorners(region), { ...onwards, duration }),

  fitToCoordinates(coordinates: MapCoordinate[], options: FitOptions = {}) {
    const { edgePadding = {}, animated = true } = options
    map.fitBounds(cornersAround(coordinates), {
      ...onwards,
      padding: shrinkToFit(edgePadding, readSize(map)),
      maxZoom: closestFit,
      duration: animated ? fittingMilliseconds : 0,
    })
  },

  async getCamera(): Promise<MapCamera> {
    const { lat, lng } = map.getCenter()
    return {
      center: { latitude: lat, longitude: lng },
      heading: map.getBearing(),
      pitch: map.getPitch(),
      zoom: map.getZoom(),
    }
  },

  animateCamera: ({ center, heading, zoom }, { duration = fittingMilliseconds } = {}) =>
    void map.easeTo({
      ...(center && { center: [center.longitude, center.latitude] }),
      ...(heading !== undefined && { bearing: heading }),
      ...(zoom !== undefined && { zoom }),
      duration,
    }),
})
