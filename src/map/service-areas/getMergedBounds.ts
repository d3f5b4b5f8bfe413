import type { MapCoordinate } from '@/device/map-view/types'

import { getCorners } from '../camera/cameraMoves'

/** The south-western and north-eastern corner of all coordinates of both lists. */
export function getMergedBounds(
  first: readonly MapCoordinate[],
  second: readonly MapCoordinate[],
): MapCoordinate[] {
  const all = [...first, ...second]
  const [only] = all
  if (!only) return []
  return getCorners([only, ...all]).map(({ lat, lng }) => ({ latitude: lat, longitude: lng }))
}
