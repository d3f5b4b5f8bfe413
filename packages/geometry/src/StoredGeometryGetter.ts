import type { Geometry } from './geoJson'

/** Drops what a database adds to its geometries, such as the tag of their reference system. */
export const StoredGeometryGetter = {
  getGeometryValue: <Shape extends Geometry>({ type, coordinates }: Shape) =>
    ({ type, coordinates }) as Pick<Shape, 'type' | 'coordinates'>,

  getNullableGeometryValue: <Shape extends Geometry>(geometry?: Shape | null) =>
    geometry ? StoredGeometryGetter.getGeometryValue(geometry) : null,
}
