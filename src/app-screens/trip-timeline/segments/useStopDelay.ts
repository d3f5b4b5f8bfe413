import { Time } from '@quillon/time/Time'

import { HOUR } from '@/app-core/time/constants'
import type { FixedLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { isTripUpdateEnabled } from '@/design-system/realtime/realtimeStatus'

import { useRealtimeTripUpdates } from '../queries/useRealtimeTripUpdates'

/** How late a leg's vehicle is at one of its stops, in seconds; none until the platform tells of one. */
export function useStopDelay(
  { tripGtfsId: tripId, startTs = 0, endTs = 0 }: FixedLeg,
  stopId: string | null | undefined,
): number {
  const { data } = useRealtimeTripUpdates(
    { tripId, stopId },
    {
      enabled({ state }) {
        // A vehicle of which nothing is known may still be to come after its time.
        const delay = state.data ? (state.data[0]?.delay ?? 0) : HOUR
        return (
          Boolean(tripId && stopId) && isTripUpdateEnabled(startTs, endTs + delay, Time.getNowTs())
        )
      },
    },
  )
  return data?.[0]?.delay ?? 0
}
