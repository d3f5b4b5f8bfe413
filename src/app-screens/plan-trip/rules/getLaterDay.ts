import { Time } from '@quillon/time/Time'
import { HOUR } from '@quillon/time/units'

import { getDayPattern, withWeekday } from '@/app-core/time/dayPattern'
import { inDisplayZone } from '@/app-core/time/timezones'

import { getTripStart } from './doorToDoorTimes'
import type { TripOptionRecord } from './TripOptionRecord'

/** Who rides at ten past midnight still calls it tonight. */
const nightSeconds = 3 * HOUR

/** "Mon, May 17": the day of a next trip that isn't today's any more, as its time alone would mislead. */
export function getLaterDay({ estimate, journeyOption }: TripOptionRecord): string | undefined {
  const startTs = estimate ? getTripStart(estimate) : journeyOption.scheduledStartTs
  return inDisplayZone(startTs - nightSeconds).isAfter(inDisplayZone(Time.getNowTs()), 'day')
    ? inDisplayZone(startTs).format(withWeekday(getDayPattern()))
    : undefined
}
