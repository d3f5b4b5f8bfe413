import type { EstimatedRange } from '@quillon/api-client/records/request'
import { RequestIntentType } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

import { secondsToMinutes } from '@/app-core/time/durations'
import {
  formatTimeAccordingToOrg,
  formatTimeRangeAccordingToOrg,
  withZone,
} from '@/app-core/time/organizationTime'
import { st } from '@/locales'

import { isOnDemand, isWalk } from './optionLegKinds'
import { formatDuration, formatDurationRange } from './rideDurations'
import type { OptionLeg } from './TripOptionRecord'

/* When to set out, to be picked up and to arrive. */

/** Until then a pickup is told as minutes from now. */
const immediateSeconds = 30 * MINUTE

const texts = () => st.components.rideOption
const clock = (ts: number) => formatTimeAccordingToOrg({ value: ts })
const secondsUntil = (ts: number) => ts - Time.getNowTs()
const minutesUntil = (ts: number) => secondsToMinutes(secondsUntil(ts))

/** "9:40-10:25 AM" */
export function formatTripStartEndTime(startTs: number, endTs: number): string {
  const { startTime, endTime } = formatTimeRangeAccordingToOrg({ min: startTs, max: endTs })
  return `${withZone(startTime, startTs)}-${withZone(endTime, endTs)}`
}

const formatWindow = ({ minTs, ts, maxTs }: EstimatedRange) =>
  clock(minTs) === clock(maxTs) ? clock(ts) : formatTripStartEndTime(minTs, maxTs)

export const getTimeToPickupFromNow = (
  { minTs, ts, maxTs }: EstimatedRange,
  showsWindows: boolean,
): string =>
  showsWindows
    ? formatDurationRange(minutesUntil(minTs), minutesUntil(maxTs))
    : formatDuration(minutesUntil(ts))

export function getPickupTimeInstructions(
  range: EstimatedRange,
  showsWindows: boolean,
  legs: readonly OptionLeg[],
  intentType: RequestIntentType,
): string {
  const isAhead = secondsUntil(showsWindows ? range.minTs : range.ts) > immediateSeconds
  return isAhead || intentType === RequestIntentType.ArriveBy
    ? getScheduledPickupInstructions(range, showsWindows, legs)
    : getImmediatePickupInstructions(range, showsWindows, legs)
}

/** After a walk, the vehicle's own time counts, which its offer knows. */
function getVehicleTime(range: EstimatedRange, legs: readonly OptionLeg[]) {
  const second = legs[1]
  return second && isOnDemand(second) ? second.estimate?.estimatedPickupTime : range
}

/** When to set out; undefined without a walk to the pickup. */
function getLeaveTs(
  { minTs, ts }: EstimatedRange,
  showsWindows: boolean,
  [first]: readonly OptionLeg[],
) {
  return first && isWalk(first) ? (showsWindows ? minTs : ts) - first.duration : undefined
}

export function getImmediatePickupInstructions(
  range: EstimatedRange,
  showsWindows: boolean,
  legs: readonly OptionLeg[],
): string {
  const vehicleTime = getVehicleTime(range, legs)
  if (!vehicleTime) return ''
  const time = getTimeToPickupFromNow(vehicleTime, showsWindows)
  const leaveTs = getLeaveTs(range, showsWindows, legs)
  if (leaveTs === undefined) {
    return showsWindows ? texts().pickupInRange({ time }) : texts().pickupInAround({ time })
  }
  return secondsUntil(leaveTs) <= 0
    ? texts().leaveNowWithRange({ pickupTime: time })
    : texts().leaveInWithRange({
        leaveTime: formatDuration(minutesUntil(leaveTs)),
        pickupTime: time,
      })
}

export function getScheduledPickupInstructions(
  range: EstimatedRange,
  showsWindows: boolean,
  legs: readonly OptionLeg[],
): string {
  const vehicleTime = getVehicleTime(range, legs)
  if (!vehicleTime) return ''
  const time = showsWindows ? formatWindow(vehicleTime) : clock(vehicleTime.ts)
  const leaveTs = getLeaveTs(range, showsWindows, legs)
  if (leaveTs === undefined) {
    return showsWindows ? texts().pickupAtWithRange({ time }) : texts().pickupAtAround({ time })
  }
  const times = { leaveTime: clock(leaveTs), pickupTime: time }
  return showsWindows ? texts().leaveAtWithRange(times) : texts().leaveAtAround(times)
}

/** Door to door: the walk from the vehicle counts. */
export function getArrivalTimeInstructions(
  { minTs, ts, maxTs }: EstimatedRange,
  showsWindows: boolean,
  legs: readonly OptionLeg[],
): string {
  const last = legs.at(-1)
  const walk = last && isWalk(last) ? last.duration : 0
  return showsWindows
    ? texts().arriveAt({
        time: formatWindow({ minTs: minTs + walk, ts: ts + walk, maxTs: maxTs + walk }),
      })
    : texts().arriveAround({ time: clock(ts + walk) })
}
