import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { StopQuery } from '@quillon/gtfs-client/resources/StopResource'
import type { GtfsStop } from '@quillon/gtfs-client/schemas'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { everyHalfMinute } from './everyHalfMinute'

export const GtfsStopQueryKey = 'gtfsStop'

type Options = Omit<UseQueryOptions<GtfsStop>, 'queryKey' | 'queryFn' | 'enabled'> & {
  enabled?: boolean
}

/** A stop of fixed routes with its next departures. */
export function useGtfsStop(
  stopId: string,
  params: StopQuery = {},
  { enabled = true, ...options }: Options = {},
) {
  const language = LanguageHelper.getCurrentLanguageCode()
  const query = { numDeparturesPerStop: 6, language, ...params }
  return useQuery({
    queryKey: [GtfsStopQueryKey, stopId, query],
    queryFn: () => GtfsClientBuilder.build().stop.get(stopId, query),
    enabled,
    subscribed: enabled,
    ...everyHalfMinute(),
    ...options,
  })
}
