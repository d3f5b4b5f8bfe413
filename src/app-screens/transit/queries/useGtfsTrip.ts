import { keepPreviousData, useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { GtfsTrip } from '@quillon/gtfs-client/schemas'

import { GtfsClientBuilder } from '@/app-core/clients/GtfsClientBuilder'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { everyHalfMinute } from './everyHalfMinute'

export const GtfsTripQueryKey = 'gtfsTrip'

type Options = Omit<UseQueryOptions<GtfsTrip>, 'queryKey' | 'queryFn' | 'enabled'> & {
  enabled?: boolean
}

/** One trip of a fixed route with its times at all stops. */
export const useGtfsTrip = (tripId: string, { enabled = true, ...options }: Options = {}) =>
  useQuery({
    queryKey: [GtfsTripQueryKey, tripId, LanguageHelper.getCurrentLanguageCode()],
    queryFn: () => GtfsClientBuilder.build().trip.get(tripId),
    enabled,
    subscribed: enabled,
    ...everyHalfMinute(),
    placeholderData: keepPreviousData,
    ...options,
  })
