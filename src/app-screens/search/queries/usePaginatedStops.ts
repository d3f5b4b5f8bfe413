import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query'
import { useIsFocused } from 'expo-router'
import { useEffect, useMemo } from 'react'

import type { StopQuery } from '@quillon/api-client/client/stops'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { getStopsDefaultParams } from '@/app-screens/plan-trip/queries/getStopsDefaultParams'
import { toServiceFilter } from '@/app-screens/plan-trip/rules/bookableServices'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'

/** How many stops a list of places loads at a time. */
export const REDUCED_LIST_DISPLAYED_ITEM_NUMBER = 20

type Options = { search?: string; limit?: number; enabled?: boolean }

/**
 * The stops that match a text, as far as riders can book from them, page by page. While the screen is
 * out of sight nothing is asked, and a return starts again from the first page.
 */
export function usePaginatedStops({
  search,
  limit = REDUCED_LIST_DISPLAYED_ITEM_NUMBER,
  enabled = true,
}: Options) {
  const zones = useObserverSelector(() => ServiceStore.knownZones)
  const areZonesAwaited = useObserverSelector(() => ServiceStore.areZonesAwaited)
  const isWanted = useIsFocused() && enabled && !areZonesAwaited
  const { serviceIds, ...others } = getStopsDefaultParams<StopQuery>(search ? { search } : {})
  const query: StopQuery = {
    ...others,
    ...toServiceFilter(serviceIds),
    limit,
  }

  const {
    data: found,
    isPlaceholderData,
    fetchNextPage,
    hasNextPage,
    isFetchingNextPage,
    isFetchNextPageError,
    isLoading,
    isFetched,
  } = useInfiniteQuery({
    queryKey: ['stops', 'pages', query],
    queryFn: ({ pageParam }) => ApiClientBuilder.build().stops.list({ ...query, skip: pageParam }),
    initialPageParam: 0,
    getNextPageParam: (page) => {
      const next = page.skip + page.limit
      return next < page.total ? next : undefined
    },
    placeholderData: keepPreviousData,
    enabled: isWanted,
    subscribed: isWanted,
    ...untilAnswered(),
    gcTime: 0,
    refetchOnWindowFocus: false,
  })

  // Those of the search before go with a failure: each new try would bring them back for a moment.
  const data = isPlaceholderData && isFetched ? undefined : found
  const pages = useMemo(
    () =>
      data?.pages.map((page) =>
        // Without the zones the platform decides alone which stops riders can book from.
        page.data.filter(({ zoneIds }) => !zones || zoneIds.some((id) => zones.has(id))),
      ) ?? [],
    [data, zones],
  )
  // A page without a usable stop adds nothing that could be scrolled to ask for the next.
  const isStuck = pages.at(-1)?.length === 0 && hasNextPage && !isFetchNextPageError
  useEffect(() => {
    if (isStuck && !isFetchingNextPage) void fetchNextPage()
  }, [isStuck, isFetchingNextPage, fetchNextPage])

  return {
    stops: useMemo(() => pages.flat(), [pages]),
    isLoading: (isLoading && !isFetched) || areZonesAwaited,
    hasNextPage,
    isFetchingNextPage,
    fetchNextPage: () => void fetchNextPage(),
  }
}
