import { multiPolygon, polygon as turfPolygon } from '@turf/helpers'
import type * as GeoJson from 'geojson'

import {
  buildLineString,
  buildPoint,
  GeometryType,
  type MultiPoint,
  type MultiPolygon,
  type Point,
  type Polygon,
  type Position,
} from './geoJson'
import { logger } from './logger'

export const toPoint = (coordinates: Position): Point => ({ type: GeometryType.Point, coordinates })
export const toLine = buildLineString

export const multiPointToPointArray = ({ coordinates }: MultiPoint): Point[] =>
  coordinates.map(([longitude, latitude]) => buildPoint(longitude, latitude))
export const pointArrayToMultiPoint = (points: readonly Point[]): MultiPoint => ({
  type: GeometryType.MultiPoint,
  coordinates: points.map((point) => point.coordinates),
})

/** Refuses rings that are open or too short. */
export function convertToFeaturePolygon(
  polygon: Polygon | MultiPolygon,
): GeoJson.Feature<GeoJson.Polygon | GeoJson.MultiPolygon> {
  try {
    return polygon.type === GeometryType.Polygon
      ? turfPolygon(polygon.coordinates)
      : multiPolygon(polygon.coordinates)
  } catch (error) {
    logger.error('Converting to a feature polygon failed', { error, polygon })
    throw error
  }
}

export function convertToTavroPolygon({
  geometry,
}: GeoJson.Feature<GeoJson.Polygon | GeoJson.MultiPolygon>): Polygon | MultiPolygon {
  return geometry.type === GeometryType.Polygon
    ? { type: GeometryType.Polygon, coordinates: geometry.coordinates as Position[][] }
    : { type: GeometryType.MultiPolygon, coordinates: geometry.coordinates as Position[][][] }
}
