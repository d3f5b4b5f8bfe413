import type { GetDeviceClock } from './types'

export const getDeviceClock: GetDeviceClock = () => {
  const { timeZone, hour12 } = new Intl.DateTimeFormat(undefined, {
    hour: 'numeric',
  }).resolvedOptions()
  return { timeZone: timeZone ?? null, uses24hourClock: hour12 === undefined ? null : !hour12 }
}
