import type { Point } from '@quillon/geometry/geoJson'

/** To 10 centimetres: two records of one place may have been rounded differently. */
const toPlaceKey = ({ coordinates }: Point) =>
  coordinates.map((degrees) => degrees.toFixed(6)).join(' ')

/** Without those that stand where one of the places is. */
export function withoutThoseAt<Item extends { location: Point }>(
  items: readonly Item[],
  places: readonly Point[],
): readonly Item[] {
  if (places.length === 0) return items
  const taken = new Set(places.map(toPlaceKey))
  return items.filter(({ location }) => !taken.has(toPlaceKey(location)))
}
