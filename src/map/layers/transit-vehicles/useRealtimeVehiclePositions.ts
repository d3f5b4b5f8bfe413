import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { RealtimeVehiclePosition } from '@quillon/gtfs-client/schemas'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

export const RealtimeVehiclePositionsQueryKey = 'realtimeVehiclePositions'

const interval = 20_000

type Options = Omit<
  UseQueryOptions<RealtimeVehiclePosition[]>,
  'queryKey' | 'queryFn' | 'enabled'
> & { enabled?: boolean }

/** Where the vehicles of a fixed route are; of one trip by its `gtfsId`. */
export const useRealtimeVehiclePositions = (
  params: { tripId?: string } = {},
  { enabled = true, ...options }: Options = {},
) =>
  useQuery({
    queryKey: [RealtimeVehiclePositionsQueryKey, params],
    queryFn: () => GtfsClientBuilder.build().realtime.getVehiclePositions(params),
    enabled,
    subscribed: enabled,
    ...untilAnswered(interval),
    refetchOnWindowFocus: true,
    // An answer that says the same is drawn, too: the positions have grown older.
    structuralSharing: false,
    ...options,
  })
