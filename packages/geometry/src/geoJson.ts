import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const GeometryType = defineEnum([
  'Point',
  'LineString',
  'Polygon',
  'MultiPoint',
  'MultiLineString',
  'MultiPolygon',
])
export type GeometryType = EnumValue<typeof GeometryType>

export const FeatureType = defineEnum(['FeatureCollection', 'Feature'])
export type FeatureType = EnumValue<typeof FeatureType>

/** Longitude comes first, always. */
export type Position = [longitude: number, latitude: number]

type GeometryOf<Type extends GeometryType, Coordinates> = { type: Type; coordinates: Coordinates }

export type Point = GeometryOf<'Point', Position>
export type LineString = GeometryOf<'LineString', Position[]>
/** Ring 0 is the outer boundary, the others are holes. Every ring ends where it starts. */
export type Polygon = GeometryOf<'Polygon', Position[][]>
export type MultiPoint = GeometryOf<'MultiPoint', Position[]>
export type MultiLineString = GeometryOf<'MultiLineString', Position[][]>
export type MultiPolygon = GeometryOf<'MultiPolygon', Position[][][]>
export type Geometry = Point | LineString | Polygon | MultiPoint | MultiLineString | MultiPolygon

export type Properties = Record<string, unknown>

export type Feature<Shape extends Geometry | null = Geometry> = {
  type: 'Feature'
  properties: Properties
  geometry: Shape
}

export type FeatureCollection<Shape extends Geometry | null = Geometry> = {
  type: 'FeatureCollection'
  features: Feature<Shape>[]
}

export function buildPoint(longitude: number, latitude: number): Point {
  return { type: GeometryType.Point, coordinates: [longitude, latitude] }
}

export function buildLineString(coordinates: Position[]): LineString {
  return { type: GeometryType.LineString, coordinates }
}
