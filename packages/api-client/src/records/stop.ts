import type { Point } from '@quillon/geometry/geoJson'

import type { StoredRecord } from './storedRecord'
import type { StopIcon } from '../vocabulary/stop'

/** A fixed place for on-demand pickups and drop-offs. */
export type Stop = StoredRecord & {
  /** The organisation's own code. */
  code: string
  name: string | null
  description: string | null
  /** For staff only. */
  internalDescription?: string | null
  location: Point
  wheelchairBoarding: boolean
  /** @deprecated Superseded by `zoneIds`. */
  zoneId?: string
  isVisibleToRiderApp?: boolean
  isTransitHub?: boolean
  isEnabled?: boolean
  zoneIds: string[]
  icon?: StopIcon | null
  /** 0 is the least. */
  importance?: number
  imageUrl?: string | null
}
