import { TimeUnits, toMilliseconds } from '@quillon/time/units'

/** How long the data of a query is served without asking the server again, in milliseconds. */
export const StaleTime = {
  /** Records that hardly change. */
  LONG_TERM: toMilliseconds(24, TimeUnits.Hours),
  /** The rider's own lists. */
  SHORT_TERM: toMilliseconds(1, TimeUnits.Hours),
  VERY_SHORT_TERM: toMilliseconds(5, TimeUnits.Minutes),
  /** Live data. */
  ONE_MINUTE: toMilliseconds(1, TimeUnits.Minutes),
  THIRTY_SECONDS: toMilliseconds(30, TimeUnits.Seconds),
} as const
