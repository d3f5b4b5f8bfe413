import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The days on which operating hours or a recurring trip apply. */
export const TimeRuleDays = defineEnum(
  [
    'everyday',
    'weekdays',
    'weekends',
    'monday',
    'tuesday',
    'wednesday',
    'thursday',
    'friday',
    'saturday',
    'sunday',
  ],
  { EveryDay: 'everyday' },
)
export type TimeRuleDays = EnumValue<typeof TimeRuleDays>

/** Times of day, in seconds from midnight. */
export const timeRangeSchema = z.object({ startTs: z.number(), endTs: z.number() })
export type TimeRange = z.infer<typeof timeRangeSchema>

export const timeRuleSchema = timeRangeSchema.extend({ days: z.enum(TimeRuleDays) })
export type TimeRule = z.infer<typeof timeRuleSchema>

/** The operating hours of one calendar date; an empty list closes that day. */
export const timeRuleOverrideSchema = z.object({
  date: z.string(),
  rules: z.array(timeRangeSchema),
})
export type TimeRuleOverride = z.infer<typeof timeRuleOverrideSchema>
