import turfConvex from '@turf/convex'
import { featureCollection } from '@turf/helpers'

import { BadRequestError } from '@quillon/error-types/requestErrors'

import { convertToTavroPolygon } from './conversions'
import { buildPoint, type Polygon } from './geoJson'
import { GeoJsonUtils } from './GeoJsonUtils'

/** The convex hull of the stops. */
export function buildBoundaryFromCoordinates(
  coordinates: readonly { lat: number; lon: number }[],
): Polygon {
  const points = coordinates.map(({ lat, lon }) =>
    GeoJsonUtils.newGeoJsonFeature(buildPoint(lon, lat)),
  )
  const hull = turfConvex(featureCollection(points))
  if (!hull) {
    throw new BadRequestError('Failed to calculate boundary from the provided list of stops', {
      coordinates,
    })
  }
  return convertToTavroPolygon(hull) as Polygon
}
