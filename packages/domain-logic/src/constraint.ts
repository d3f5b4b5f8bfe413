import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'
import { MINUTE } from '@quillon/time/units'

/** A time window with the desired time inside it, in Unix seconds. */
export const windowSchema = z.object({ min: z.number(), desired: z.number(), max: z.number() })
export type TimeWindow = z.infer<typeof windowSchema>

/** Which windows bound a request. */
export const IRequestConstraintsType = defineEnum([
  'withPickupWindow',
  'withDropoffWindow',
  'withTwoWindows',
])
export type IRequestConstraintsType = EnumValue<typeof IRequestConstraintsType>

export const FIXED_TIME_CONSTRAINT_BUFFER = MINUTE

export const RouteStopConstraints = {
  build: (desired: number): TimeWindow => ({
    min: desired - FIXED_TIME_CONSTRAINT_BUFFER,
    desired,
    max: desired + FIXED_TIME_CONSTRAINT_BUFFER,
  }),
}
