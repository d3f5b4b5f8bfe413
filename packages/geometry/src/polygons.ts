import turfBooleanEqual from '@turf/boolean-equal'
import turfDifference from '@turf/difference'
import { featureCollection } from '@turf/helpers'
import turfSimplify from '@turf/simplify'
import turfTruncate from '@turf/truncate'
import turfUnion from '@turf/union'
import type { FeatureCollection } from 'geojson'

import { convertToFeaturePolygon, convertToTavroPolygon } from './conversions'
import { GeometryType, type Geometry, type MultiPolygon, type Polygon } from './geoJson'

type Area = Polygon | MultiPolygon

const SMALL_GEOMETRY_CHARACTERS = 1024
const SIMPLIFY_TOLERANCE_DEGREES = 0.0001

export const arePolygonsEqual = (a: Area, b: Area) => turfBooleanEqual(a, b)

/** Small geometries come back as they are, not as a copy. */
export function simplify<Shape extends Geometry>(geometry: Shape): Shape {
  if (JSON.stringify(geometry).length < SMALL_GEOMETRY_CHARACTERS) return geometry
  return turfSimplify(geometry, { tolerance: SIMPLIFY_TOLERANCE_DEGREES, highQuality: true })
}

/** A copy with rounded coordinates. */
export function truncate<Shape extends Geometry>(
  geometry: Shape,
  { decimalPlaces = 6 }: { decimalPlaces?: number } = {},
): Shape {
  return turfTruncate(geometry, { precision: decimalPlaces })
}

export function union(polygons: readonly Polygon[]): Polygon[] {
  const united = unionAllowingMultiPolygon(polygons.map(simplify))
  if (!united) return []
  if (united.type === GeometryType.Polygon) return [united]
  return united.coordinates.map((coordinates) => ({ type: GeometryType.Polygon, coordinates }))
}

export function unionAllowingMultiPolygon(polygons: readonly Polygon[]): Area | null {
  return combine(polygons, turfUnion)
}

/** The first polygon with all the others cut out of it. */
export function difference(polygons: readonly Area[]): Area | null {
  return combine(polygons, turfDifference)
}

type AreaFeature = ReturnType<typeof convertToFeaturePolygon>
type Combine = (features: FeatureCollection<AreaFeature['geometry']>) => AreaFeature | null

function combine(polygons: readonly Area[], operation: Combine): Area | null {
  const [first] = polygons
  if (!first || polygons.length === 1) return first ?? null
  const result = operation(featureCollection(polygons.map(convertToFeaturePolygon)))
  return result && convertToTavroPolygon(result)
}
