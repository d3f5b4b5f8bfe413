import type { LiveNumber } from '../live-number/types'

export type TurningHeading = {
  /** Whole degrees clockwise from north, following every turn of the device; null while unknown. */
  heading: LiveNumber<number | null>
  isSensorAvailable: boolean
  /** Tells a compass reading, from which on turns are counted. */
  setCompass: (heading: number | null) => void
}

export type UseTurningHeading = (isWatching: boolean) => TurningHeading
