import { keepPreviousData, useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

export const RealtimeServiceAlertQueryKey = 'realtimeServiceAlert'

const interval = 20_000

type Concern = { routeId?: string; tripId?: string; stopId?: string }
type Options = Omit<UseQueryOptions<RealtimeServiceAlert[]>, 'queryKey' | 'queryFn' | 'enabled'> & {
  enabled?: boolean
}

/** What riders of a route, a trip or at a stop should know. */
export const useRealtimeServiceAlert = (
  params: Concern,
  { enabled = true, ...options }: Options = {},
) =>
  useQuery({
    queryKey: [RealtimeServiceAlertQueryKey, params],
    queryFn: () => GtfsClientBuilder.build().realtime.getServiceAlerts(params),
    enabled,
    subscribed: enabled,
    ...untilAnswered(interval),
    placeholderData: keepPreviousData,
    ...options,
  })
