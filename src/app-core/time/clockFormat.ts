import { getDeviceClock } from '@/device/clock'

export const shouldUse24HourClock = (): boolean => getDeviceClock().uses24hourClock ?? false

/** The pattern of a time of day as the rider's device writes it. */
export function getTimeFormat(withMarker = true): string {
  if (shouldUse24HourClock()) return 'HH:mm'
  return withMarker ? 'h:mm A' : 'h:mm'
}
