import type { LineString, MultiPoint, Point, Polygon } from './geoJson'

type Numbers = readonly (number | null | undefined)[]

export function areCoordinatesValid([longitude, latitude]: Numbers): boolean {
  return isWithin(longitude, 180) && isWithin(latitude, 90)
}

export const isPointValid = ({ coordinates }: Point) => areCoordinatesValid(coordinates)
export const isMultiPointValid = ({ coordinates }: MultiPoint) =>
  coordinates.every(areCoordinatesValid)
export const isLineStringValid = ({ coordinates }: LineString) =>
  coordinates.every(areCoordinatesValid)
export const isPolygonValid = ({ coordinates }: Polygon) =>
  coordinates.every((ring) => ring.every(areCoordinatesValid))

/** Whether the outer ring has three positions and is closed exactly; holes don't matter. */
export function isPolygonComplete(polygon?: Polygon | null): boolean {
  const ring = polygon?.coordinates[0] ?? []
  const last = ring.at(-1)
  return ring.length >= 3 && !!ring[0]?.every((value, index) => value === last?.[index])
}

function isWithin(degrees: number | null | undefined, bound: number): boolean {
  return typeof degrees === 'number' && Math.abs(degrees) <= bound
}
