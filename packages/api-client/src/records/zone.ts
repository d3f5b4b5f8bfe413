import type { ZoneDirection, ZoneType } from '@quillon/domain-logic/zone'
import type { Polygon } from '@quillon/geometry/geoJson'

import type { StoredRecord } from './storedRecord'

/** An area of a service in which trips may start or end. */
export type Zone = StoredRecord & {
  serviceId: string
  name: string
  area: Polygon | null
  direction: ZoneDirection
  type: ZoneType
  /** Groups whose members may use the zone. */
  groupIds: string[]
  timeRuleId: string | null
  isVisibleToRiderApp: boolean
  /** What the zone stands for elsewhere, such as a transit route. */
  externalId?: string | null
  zoneAreaId: string
  stopIds: string[]
}

/** Zones merged for display. */
export type DisplayZone = { mergedZonesHash: string; area: Polygon }
