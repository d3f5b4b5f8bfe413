import { buildPoint, type LineString } from '@quillon/geometry/geoJson'
import { nearestPointOnLine } from '@quillon/geometry/lines'
import type { ShapeStop } from '@quillon/gtfs-client/records'

import { Logger } from '@/app-core/logging/Logger'

/** Moves each stop onto the nearest line: feeds place them at the kerb, and lines in the middle. */
export const snapStops = (stops: readonly ShapeStop[], lines: readonly LineString[]) =>
  stops.map((stop) => {
    const place = buildPoint(stop.stopLon, stop.stopLat)
    const [nearest] = lines
      .flatMap((line) => findNearest(line, place) ?? [])
      .sort((a, b) => a.distance - b.distance)
    if (!nearest) return stop
    const [stopLon, stopLat] = nearest.closestPoint.coordinates
    return { ...stop, stopLon, stopLat }
  })

function findNearest(line: LineString, place: ReturnType<typeof buildPoint>) {
  try {
    return nearestPointOnLine(line, place)
  } catch (error) {
    Logger.warn('Error while snapping stop to polyline', { error })
  }
}
