/*
 * Defines the rider types, the count of riders per type, and the helpers that total such counts or
 * spell them out rider by rider. A trip's riders are kept as a list of type and count, with one
 * adult as the default.
 */
import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RiderType = defineEnum([
  'adult',
  'infant',
  'child',
  'youth',
  'senior',
  'student',
  'disabled',
  'veteran',
  'reduced',
  'personalCareAttendant',
  'other',
])
export type RiderType = EnumValue<typeof RiderType>

/** The riders of one type on a trip. */
export const RiderTypeSchema = z.object({ type: z.enum(RiderType), count: z.number() })
export type RiderCount = z.infer<typeof RiderTypeSchema>

const DEFAULT_RIDER_TYPE = RiderType.Adult
const DEFAULT_NUM_RIDERS = 1

export const RiderSemantics = {
  DEFAULT_RIDER_TYPE,
  DEFAULT_NUM_RIDERS,
  DEFAULT_RIDERS: [
    { type: DEFAULT_RIDER_TYPE, count: DEFAULT_NUM_RIDERS },
  ] as readonly Readonly<RiderCount>[],

  getNumRiders(riders?: readonly { count: number }[] | null): number {
    // A null, absent or empty list gives 0.
    return (riders ?? []).reduce((sum, { count }) => sum + count, 0)
  },

  /** One entry for each rider, in list order. */
  enumerateRiders(riders: readonly Readonly<RiderCount>[]): RiderType[] {
    // Two adults and a child become adult, adult, child. A zero or negative count adds nobody
    // here, whereas `getNumRiders` adds a negative count as it stands.
    return riders.flatMap(({ type, count }) =>
      Array.from<RiderType>({ length: Math.max(0, count) }).fill(type),
    )
  },
}
