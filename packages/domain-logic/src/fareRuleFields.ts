import { z } from 'zod'

import { TimePeriod } from './fareRule'
import { RiderType } from './rider'

/** What the conditions, modifiers and rules of the fare-rule data have in common. */
export function buildFareRuleFields() {
  const wholeNumber = z.int().nonnegative()
  const localDateTime = z.string().regex(/^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}$/)
  const dateTimePeriod = z.object({ start: localDateTime, end: localDateTime })
  const zoneIds = z.union([z.string(), z.array(z.string())])

  return {
    wholeNumber,
    localDateTime,
    dateTimePeriod,
    texts: z.array(z.string()),
    flag: z.boolean().optional(),
    riderTypes: z.array(z.enum(RiderType)),
    priceByRiderType: z.partialRecord(z.enum(RiderType), z.number()),
    month: z.int().min(1).max(12),
    day: z.int().min(1).max(31),
    zoneRoute: z.object({
      from: zoneIds.optional(),
      to: zoneIds.optional(),
      bidirectional: z.boolean().optional(),
    }),
    /** The calendar period over which the rider's earlier rides, days or fares are counted. */
    period: {
      period: z.enum(TimePeriod),
      cutoffHours: z.number().nonnegative().optional(),
      excludePeriod: dateTimePeriod.optional(),
    },
  }
}

export type FareRuleFields = ReturnType<typeof buildFareRuleFields>
export type ZoneRoute = z.infer<FareRuleFields['zoneRoute']>
