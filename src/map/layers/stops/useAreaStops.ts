import { keepPreviousData, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { useIsFocused } from 'expo-router'

import type { StopQuery } from '@quillon/api-client/client/stops'
import type { Stop } from '@quillon/api-client/records/stop'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { getStopsDefaultParams } from '@/app-screens/plan-trip/queries/getStopsDefaultParams'
import { toServiceFilter } from '@/app-screens/plan-trip/rules/bookableServices'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import type { MapRegion } from '@/device/map-view/types'

import { MAP_DELTA_STOP_MARKER_LIMIT } from '../../camera/mapConstants'

export const StopsQueryKey = 'stops'

/** Where there are more, none is drawn. */
const mostStops = 500
/** Lets an area's answer that equals the last area's be the same object, which renders nothing. */
const keepIfEqual = (stops: Stop[]) => stops

export type AreaStopsParams = StopQuery & {
  /** Without one, the whole organisation's stops are asked for. */
  region?: MapRegion
}

type Options = Omit<UseQueryOptions<Stop[]>, 'queryKey' | 'queryFn' | 'enabled'> & {
  enabled?: boolean
  /** Whether the last answer stays while the next one is under way. */
  keepPreviousData?: boolean
  hideStopsWhenOverLimit?: boolean
  /** In degrees: a wider area isn't asked for. */
  maxAllowedDelta?: number
}

/** The stops of an area, while the screen has focus. */
export function useAreaStops(params: AreaStopsParams = {}, options: Options = {}) {
  const {
    enabled = true,
    keepPreviousData: isPreviousKept = true,
    hideStopsWhenOverLimit = true,
    maxAllowedDelta = MAP_DELTA_STOP_MARKER_LIMIT,
    ...queryOptions
  } = options
  // The services may become known later.
  useObserverSelector(() => ServiceStore.servicesMap)
  const { region, limit = mostStops, ...others } = getStopsDefaultParams(params)
  const query = { ...others, limit }
  const isWithinBounds =
    !region || Math.max(region.latitudeDelta, region.longitudeDelta) <= maxAllowedDelta
  const isFocused = useIsFocused()
  const isWanted = enabled && isWithinBounds && isFocused

  return useQuery({
    queryKey: [StopsQueryKey, region, query, hideStopsWhenOverLimit],
    async queryFn() {
      const { total, data } = await ApiClientBuilder.build().stops.list(toStopQuery(query, region))
      return hideStopsWhenOverLimit && total > query.limit ? [] : data
    },
    enabled: isWanted,
    subscribed: isWanted,
    ...untilAnswered(),
    refetchOnWindowFocus: false,
    select: keepIfEqual,
    placeholderData: isPreviousKept ? keepPreviousData : undefined,
    ...queryOptions,
  })
}

const toStopQuery = ({ serviceIds = [], ...query }: StopQuery, region?: MapRegion): StopQuery => ({
  ...(region && {
    searchAreaLatitude: region.latitude,
    searchAreaLongitude: region.longitude,
    searchAreaLatitudeDelta: region.latitudeDelta,
    searchAreaLongitudeDelta: region.longitudeDelta,
  }),
  ...query,
  ...toServiceFilter(serviceIds),
})
