import { moment } from '@quillon/time/moment'
import { HOUR, MINUTE } from '@quillon/time/units'

/** What the clocks of a zone show at a moment, in seconds, also on days when they change. */
export function timeFromTs(ts: number, zone: string): number {
  const time = moment.unix(ts).tz(zone)
  return time.hour() * HOUR + time.minute() * MINUTE + time.second()
}
