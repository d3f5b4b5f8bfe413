import type { EstimatedRange } from '@quillon/api-client/records/request'

import { secondsToMinutes } from '@/app-core/time/durations'
import { st } from '@/locales'

const texts = () => st.components.rideOption.duration

export function formatDuration(minutes: number): string {
  if (minutes < 60) return texts().minutesOnly({ minutes })
  const hours = Math.floor(minutes / 60)
  const rest = minutes % 60
  return rest === 0
    ? texts().hoursOnly({ hours })
    : texts().hoursAndMinutes({ hours, minutes: rest })
}

export function formatDurationRange(low: number, high: number): string {
  if (high < 60 && low !== high) {
    return texts().minutesRange({ minMinutes: low, maxMinutes: high })
  }
  const [minDuration, maxDuration] = [formatDuration(low), formatDuration(high)]
  return minDuration === maxDuration
    ? minDuration
    : texts().durationRange({ minDuration, maxDuration })
}

/** Windows may be of different widths, so that the later pickup can make the shorter ride. */
export function formatSecondsRange(a: number, b: number): string {
  const minutes = [secondsToMinutes(a), secondsToMinutes(b)] as const
  return formatDurationRange(Math.min(...minutes), Math.max(...minutes))
}

/** How long the whole trip takes, with the walks if they aren't part of the ranges. */
export const getTravelDurationRange = (
  pickup: EstimatedRange,
  dropoff: EstimatedRange,
  walkSeconds: number,
): string =>
  texts().tripDuration({
    duration: formatSecondsRange(
      dropoff.minTs - pickup.minTs + walkSeconds,
      dropoff.maxTs - pickup.maxTs + walkSeconds,
    ),
  })
