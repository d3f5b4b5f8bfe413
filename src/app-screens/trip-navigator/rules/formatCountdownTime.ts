import { MINUTE } from '@quillon/time/units'

/** "4:05": minutes and seconds that are left. */
export const formatCountdownTime = (seconds: number) =>
  `${Math.floor(seconds / MINUTE)}:${String(seconds % MINUTE).padStart(2, '0')}`
