import {
  buildLineString,
  FeatureType,
  GeometryType,
  type Feature,
  type FeatureCollection,
  type Geometry,
  type LineString,
  type Position,
  type Properties,
} from './geoJson'

const geometryTypes: ReadonlySet<unknown> = new Set(Object.values(GeometryType))

export const GeoJsonUtils = {
  isFeatureCollection: (value: unknown): value is FeatureCollection<Geometry | null> =>
    isRecord(value) &&
    value.type === FeatureType.FeatureCollection &&
    Array.isArray(value.features),

  /** A feature may have a null geometry, but not lack one. */
  isFeature: (value: unknown): value is Feature<Geometry | null> =>
    isRecord(value) && value.type === FeatureType.Feature && value.geometry !== undefined,

  /** Looks at the kind only, not at the coordinates. */
  isValidGeometry: (value: unknown): value is Geometry =>
    isRecord(value) && geometryTypes.has(value.type) && Array.isArray(value.coordinates),

  newGeoJsonFeatureCollection: (): FeatureCollection => ({
    type: FeatureType.FeatureCollection,
    features: [],
  }),

  newGeoJsonFeature: <Shape extends Geometry | null>(
    geometry: Shape,
    properties: Properties = {},
  ): Feature<Shape> => ({ type: FeatureType.Feature, properties, geometry }),

  newLineStringGeometry: buildLineString,

  newLineStringFeature: (coordinates: Position[]): Feature<LineString> =>
    GeoJsonUtils.newGeoJsonFeature(buildLineString(coordinates)),
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null
}
