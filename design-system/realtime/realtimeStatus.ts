import type { ThemeColorToken } from '@quillon/design-tokens/tokenNames'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { HOUR, MINUTE } from '@/app-core/time/constants'

/* When live data corrects a timetable, and what to think of it. Times and delays are in seconds. */

/** How often displays of live times look at the clock again, in milliseconds. */
export const REALTIME_UPDATE_INTERVAL = 10000

export const RealtimeTimestampStatus = defineEnum(['onTime', 'delayed', 'early'])
export type RealtimeTimestampStatus = EnumValue<typeof RealtimeTimestampStatus>

export const realtimeColorMap: Readonly<Record<RealtimeTimestampStatus, ThemeColorToken>> = {
  [RealtimeTimestampStatus.OnTime]: 'positivePrimary',
  [RealtimeTimestampStatus.Delayed]: 'negativePrimary',
  [RealtimeTimestampStatus.Early]: 'warningSecondary',
}

export function getRealtimeTimestampStatus(delay: number): RealtimeTimestampStatus {
  if (delay < 0) return RealtimeTimestampStatus.Early
  return delay > 0 ? RealtimeTimestampStatus.Delayed : RealtimeTimestampStatus.OnTime
}

/** Too far ahead for live data. */
export const isFixedLegScheduled = (start: number, now: number) => start - now > HOUR

export const isFixedLegDeparted = (start: number, now: number) => now > start

/** Whether a leg departs within the hour or is under way. */
export const isTripUpdateEnabled = (start: number, end: number, now: number) =>
  now < start ? start - now < HOUR : start < now && now < end

const toMinute = (timestamp: number) => Math.floor(timestamp / MINUTE) * MINUTE

/** A delay as riders see it: only once the clock shows another minute. */
export const getRoundedDiffInSeconds = (timestamp: number, delta: number) =>
  toMinute(timestamp + delta) - toMinute(timestamp)
