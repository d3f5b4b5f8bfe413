/*
 * Translates between GeoJSON and the coordinates that maps take. GeoJSON puts longitude first, so
 * each conversion swaps the order: `[-74.2, 45.36]` is latitude 45.36, longitude -74.2.
 */
import {
  buildLineString,
  type LineString,
  type Point,
  type Polygon,
  type Position,
} from '@quillon/geometry/geoJson'

import type { MapCoordinate } from '@/device/map-view/types'

const toCoordinate = ([longitude, latitude]: Position): MapCoordinate => ({ latitude, longitude })

export const geoJsonToCoords = ({ coordinates }: Point) => toCoordinate(coordinates)

export const lineStringToCoords = ({ coordinates }: LineString) => coordinates.map(toCoordinate)

/**
 * Accepts a single coordinate too, which `labels` relies on to make a point.
 */
export const coordinatesToLineString = (coordinates: readonly MapCoordinate[]) =>
  buildLineString(coordinates.map(({ latitude, longitude }) => [longitude, latitude]))

/** The outline without its holes; nothing for an area that has no outline. */
export const geoJsonPolygonToCoordList = ({ coordinates }: Polygon) =>
  coordinates[0]?.map(toCoordinate)

export const markersToCoordinates = (markers: readonly { coordinate: Point }[]) =>
  markers.map(({ coordinate }) => geoJsonToCoords(coordinate))
