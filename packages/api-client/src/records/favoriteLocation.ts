/*
 * Types a saved place: a stored record extended with its address, point and kind.
 */
import type { Point } from '@quillon/geometry/geoJson'

import type { StoredRecord } from './storedRecord'
import type { FavoriteLocationType } from '../vocabulary/favoriteLocation'

export type FavoriteLocation = StoredRecord & {
  address: string
  location: Point
  type: FavoriteLocationType
  userId?: string
  /**
   * Can be absent as well as null.
   */
  name?: string | null
  /** For drivers. */
  locationNotes?: string | null
}
