import { TimeUnits, toMilliseconds } from '@quillon/time/units'

/** How long a rider waits for an answer. Then it is missing, and they go on with what the app holds. */
export const patienceMs = toMilliseconds(30, TimeUnits.Seconds)

const firstPauseMs = 2500

/** How long to wait before asking again what failed so many times in a row: an outage meets no storm. */
export const pauseAfter = (failures: number) =>
  Math.min(firstPauseMs * 2 ** (failures - 1), patienceMs)
