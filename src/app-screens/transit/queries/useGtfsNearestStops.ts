import { keepPreviousData, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { useIsFocused } from 'expo-router'

import type { NearestStopsQuery } from '@quillon/gtfs-client/resources/StopResource'
import type { GtfsStop } from '@quillon/gtfs-client/schemas'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { everyHalfMinute } from './everyHalfMinute'

export const GtfsNearestStopsQueryKey = 'gtfsNearestStops'

type Params = Omit<NearestStopsQuery, 'latitude' | 'longitude'> & {
  region: { latitude: number; longitude: number }
  /** Whether another place starts with what was loaded for the last one. */
  keepPreviousData?: boolean
}
type Options = Omit<UseQueryOptions<GtfsStop[]>, 'queryKey' | 'queryFn' | 'enabled'> & {
  enabled?: boolean
}

/** The stops nearest to a place with their next departures, for as long as the rider looks at them. */
export function useGtfsNearestStops(
  { region, keepPreviousData: isPreviousKept = true, ...query }: Params,
  { enabled = true, ...options }: Options = {},
) {
  const { latitude, longitude } = region
  const isWanted = useIsFocused() && enabled
  return useQuery({
    queryKey: [
      GtfsNearestStopsQueryKey,
      latitude,
      longitude,
      LanguageHelper.getCurrentLanguageCode(),
    ],
    async queryFn() {
      const client = GtfsClientBuilder.build()
      const params = { latitude, longitude, numDeparturesPerStop: 8, ...query }
      return (await client.stop.getNearestStops(params)).data
    },
    enabled: isWanted,
    subscribed: isWanted,
    ...everyHalfMinute(),
    placeholderData: isPreviousKept ? keepPreviousData : undefined,
    ...options,
  })
}
