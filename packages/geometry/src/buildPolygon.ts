import { BadArgumentsError } from '@quillon/error-types/MetadataError'

import { geohash } from './geohash'
import { buildPoint, GeometryType, type Polygon, type Position } from './geoJson'

/** Refuses a ring that doesn't end in the cell where it starts. */
export function buildPolygon(coordinates: Position[][]): Polygon {
  for (const ring of coordinates) {
    const first = ring[0]
    const last = ring.at(-1)
    if (!first || !last) continue

    const start = buildPoint(first[0], first[1])
    const end = buildPoint(last[0], last[1])
    if (geohash(start) !== geohash(end)) {
      throw new BadArgumentsError(
        'Every face in a GeoJSON polygon must have the first point equal to the last point ' +
          `(first: ${JSON.stringify(start)}, last: ${JSON.stringify(end)})`,
        { coordinates },
      )
    }
  }
  return { type: GeometryType.Polygon, coordinates }
}
