import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { RealtimeTripUpdate } from '@quillon/gtfs-client/schemas'
import { DAY } from '@quillon/time/units'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

export const RealtimeTripUpdatesQueryKey = 'realtimeTripUpdates'

const interval = 20_000

type Options = Omit<UseQueryOptions<RealtimeTripUpdate[]>, 'queryKey' | 'queryFn'>

type Passage = {
  tripId?: string | null
  stopId?: string | null
  /** When the trip is made. The same one runs every day, and the platform tells only of the next. */
  startTs: number
}

/** How late a vehicle of the timetable is at a stop. */
export const useRealtimeTripUpdates = (
  { tripId, stopId, startTs }: Passage,
  { enabled = true, ...options }: Options = {},
) =>
  useQuery({
    queryKey: [RealtimeTripUpdatesQueryKey, { tripId, stopId, day: Math.floor(startTs / DAY) }],
    async queryFn() {
      if (!tripId || !stopId) throw new Error('Trip ID and stop ID are required')
      const { realtime } = GtfsClientBuilder.build({}, true)
      return realtime.getTripUpdates({ tripId, stopId })
    },
    enabled,
    ...untilAnswered(interval),
    refetchOnWindowFocus: true,
    // The last one tells of a late vehicle also after that isn't asked about any more.
    gcTime: StaleTime.SHORT_TERM,
    ...options,
  })
