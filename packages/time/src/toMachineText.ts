import { dateFormat } from './formats'
import type { moment } from './moment'

/** Writes a time for machines. For people, the library uses the digits of the language they read. */
export const toMachineText = (time: moment.Moment, pattern = dateFormat) =>
  time.clone().locale('en').format(pattern)
