import type { Point } from '@quillon/geometry/geoJson'

import type { SlotType } from '../../slot'

/** An entry in a duty's schedule, as far as the rules read it. */
export type DutySlot = {
  id: string
  type: SlotType
  /** Unix seconds. */
  scheduledTs?: number | null
  scheduledLocation?: Point | null
  requestId?: string | null
  driverBreakId?: string | null
}
