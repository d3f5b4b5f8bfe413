import type { EstimateOutput } from '@quillon/api-client/records/estimate'
import { Time } from '@quillon/time/Time'
import { HOUR } from '@quillon/time/units'

import { getDayPattern, withWeekday } from '@/app-core/time/dayPattern'
import { inDisplayZone } from '@/app-core/time/timezones'

import type { TripOptionRecord } from './TripOptionRecord'

/** When the rider sets out, to be there as the pickup window opens. */
export const getTripStart = ({ estimatedPickupTime, pickupWalkingDuration }: EstimateOutput) =>
  estimatedPickupTime.minTs - pickupWalkingDuration

/** When the rider is there at the latest. */
export const getTripEnd = ({ estimatedDropoffTime, dropoffWalkingDuration }: EstimateOutput) =>
  estimatedDropoffTime.maxTs + dropoffWalkingDuration

/** Who rides at ten past midnight still calls it tonight. */
const nightSeconds = 3 * HOUR

/** "Mon, May 17": the day of a next trip that isn't today's any more, as its time alone would mislead. */
export function getLaterDay({ estimate, journeyOption }: TripOptionRecord): string | undefined {
  const startTs = estimate ? getTripStart(estimate) : journeyOption.scheduledStartTs
  return inDisplayZone(startTs - nightSeconds).isAfter(inDisplayZone(Time.getNowTs()), 'day')
    ? inDisplayZone(startTs).format(withWeekday(getDayPattern()))
    : undefined
}
