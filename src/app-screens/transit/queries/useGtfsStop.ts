import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { StopQuery } from '@quillon/gtfs-client/resources/StopResource'
import type { GtfsStop, RealtimeTripUpdate } from '@quillon/gtfs-client/schemas'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { everyHalfMinute } from './everyHalfMinute'

export const GtfsStopQueryKey = 'gtfsStop'

type Options = Omit<UseQueryOptions<GtfsStop>, 'queryKey' | 'queryFn' | 'enabled'> & {
  enabled?: boolean
}

/** A stop of fixed routes with its next departures, one for each trip. */
export function useGtfsStop(
  stopId: string,
  params: StopQuery = {},
  { enabled = true, ...options }: Options = {},
) {
  const language = LanguageHelper.getCurrentLanguageCode()
  const query = { numDeparturesPerStop: 6, language, ...params }
  return useQuery({
    queryKey: [GtfsStopQueryKey, stopId, query],
    async queryFn() {
      const client = GtfsClientBuilder.build()
      const stop = await client.stop.get(stopId, query)
      const departures = stop.departures ?? []
      const isFirstOfTrip = ({ tripId }: RealtimeTripUpdate, index: number) =>
        departures.findIndex((each) => each.tripId === tripId) === index
      return { ...stop, departures: departures.filter(isFirstOfTrip) }
    },
    enabled,
    subscribed: enabled,
    ...everyHalfMinute(),
    ...options,
  })
}
