import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const Interval = defineEnum(['minutes', 'hour', 'day', 'week', 'month'], {
  Minute: 'minutes',
})
export type Interval = EnumValue<typeof Interval>

export const DayOfWeek = defineEnum([
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
])
export type DayOfWeek = EnumValue<typeof DayOfWeek>

/** Counts from Sunday, as JavaScript's own dates do. */
export enum NumberedDayOfWeek {
  Sunday,
  Monday,
  Tuesday,
  Wednesday,
  Thursday,
  Friday,
  Saturday,
}

/** ISO 8601 counts from Monday, beginning with 1. */
export const IsoWeekdayMap = {
  1: DayOfWeek.Monday,
  2: DayOfWeek.Tuesday,
  3: DayOfWeek.Wednesday,
  4: DayOfWeek.Thursday,
  5: DayOfWeek.Friday,
  6: DayOfWeek.Saturday,
  7: DayOfWeek.Sunday,
} as const
