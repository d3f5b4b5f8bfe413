/** A point for messages and logs, where it may also be broken. */
export function toLatLongString(point?: { coordinates?: readonly number[] } | null): string {
  const [longitude, latitude] = point?.coordinates ?? []
  return `(${latitude ?? '[missing latitude]'},${longitude ?? '[missing longitude]'})`
}
