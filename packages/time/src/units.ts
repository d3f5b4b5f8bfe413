import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/* Durations in seconds, the system's unit of time. */
export const SECOND = 1
export const MINUTE = 60
export const HOUR = 3600
export const DAY = 86400
export const WEEK = 604800
export const MILLISECOND = 0.001

export const TimeUnits = defineEnum(['milliseconds', 'seconds', 'minutes', 'hours', 'days'])
export type TimeUnits = EnumValue<typeof TimeUnits>

const secondsPerUnit = new Map<string, number>([
  [TimeUnits.Milliseconds, MILLISECOND],
  [TimeUnits.Seconds, SECOND],
  [TimeUnits.Minutes, MINUTE],
  [TimeUnits.Hours, HOUR],
  [TimeUnits.Days, DAY],
])

export function getMultiplierToSeconds(unit: string): number | undefined {
  return secondsPerUnit.get(unit)
}

/** Whole seconds; not a number when the unit is unknown. */
export function toSeconds(value: number, unit: string): number {
  return Math.floor(value * (getMultiplierToSeconds(unit) ?? NaN))
}

/** Whole milliseconds, as timers and time-outs take them. */
export function toMilliseconds(value: number, unit: string = TimeUnits.Seconds): number {
  return Math.floor(value * 1000 * (getMultiplierToSeconds(unit) ?? NaN))
}
