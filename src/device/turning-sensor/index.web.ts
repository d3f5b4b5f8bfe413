import type { UseTurningHeading } from './types'

/** Browsers tell no direction that could be relied on. */
export const useTurningHeading: UseTurningHeading = () => ({
  heading: { get: () => null },
  isSensorAvailable: false,
  setCompass: () => undefined,
})
