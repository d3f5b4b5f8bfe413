import turfBuffer from '@turf/buffer'

import { convertToTavroPolygon } from './conversions'
import type { Geometry, MultiPolygon, Polygon } from './geoJson'

/** The area within the distance of the geometry. */
export function buffer(
  geometry: Geometry,
  distance: number,
  units: 'meters' | 'kilometers' = 'kilometers',
): Polygon | MultiPolygon | undefined {
  const area = turfBuffer(geometry, distance, { units })
  return area && convertToTavroPolygon(area)
}
