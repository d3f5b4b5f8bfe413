/*
 * Reads both from the browser's default locale; an hour must be formatted for `hourCycle` to be
 * resolved.
 */
import type { GetDeviceClock } from './types'

export const getDeviceClock: GetDeviceClock = () => {
  const { timeZone, hourCycle } = new Intl.DateTimeFormat(undefined, {
    hour: 'numeric',
  }).resolvedOptions()
  return {
    timeZone: timeZone ?? null,
    uses24hourClock: hourCycle ? hourCycle === 'h23' || hourCycle === 'h24' : null,
  }
}
