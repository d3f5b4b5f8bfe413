import { Time } from '@quillon/time/Time'

import type { FixedLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { isTripUpdateEnabled } from '@/design-system/realtime/realtimeStatus'

import { useRealtimeTripUpdates } from '../queries/useRealtimeTripUpdates'

/** How late a leg's vehicle is at one of its stops, in seconds; none until the platform tells of one. */
export function useStopDelay(
  { tripGtfsId: tripId, startTs = 0, endTs = 0 }: FixedLeg,
  stopId: string | null | undefined,
): number {
  const isLive = isTripUpdateEnabled(startTs, endTs, Time.getNowTs())
  const enabled = Boolean(tripId && stopId) && isLive
  const { data } = useRealtimeTripUpdates({ tripId, stopId }, { enabled })
  return data?.[0]?.delay ?? 0
}
