import { moment } from '@quillon/time/moment'

import { MINUTE } from './constants'

/** Whole minutes as riders are told them: never none. */
export const secondsToMinutes = (seconds: number) => Math.max(1, Math.round(seconds / MINUTE))

/** Whole minutes from now until a delayed departure, negative once it has passed. */
export const getMinutesUntilDeparture = (delay: number, scheduledTs: number) =>
  moment.unix(scheduledTs + delay).diff(moment(), 'minutes')
