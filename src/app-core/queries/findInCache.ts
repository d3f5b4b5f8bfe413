import type { QueryClient, QueryKey } from '@tanstack/react-query'

type Predicate<Item> = (item: Item) => boolean

const getCached = (cache: QueryClient, queryKey: QueryKey): unknown[] =>
  cache.getQueriesData({ queryKey }).map(([, data]) => data)

/** The first item that the cache holds below a key, in a list or by itself, and that fits. */
export function findInCache<Item>(
  cache: QueryClient,
  queryKey: QueryKey,
  fits: Predicate<Item>,
): Item | undefined {
  return getCached(cache, queryKey)
    .flatMap((data) => (data ?? []) as Item | Item[])
    .find(fits)
}

/** The same in lists that were fetched page by page. */
export function findInPagedCache<Item>(
  cache: QueryClient,
  queryKey: QueryKey,
  fits: Predicate<Item>,
): Item | undefined {
  return getCached(cache, queryKey)
    .flatMap((data) =>
      toList<{ data?: unknown } | null>((data as { pages?: unknown } | undefined)?.pages),
    )
    .flatMap((page) => toList<Item>(page?.data))
    .find(fits)
}

export function findIdInCache<Item extends { id: string }>(
  cache: QueryClient,
  queryKey: QueryKey,
  id: string,
): Item | undefined {
  return findInCache<Item>(cache, queryKey, (item) => item.id === id)
}

/**
 * The same in lists only, and only while they are fresh: a record that was invalidated, or whose list was,
 * has to be asked for again.
 */
export function findIdInFreshLists<Item extends { id: string }>(
  cache: QueryClient,
  queryKey: QueryKey,
  staleTime: number,
  id: string,
): Item | undefined {
  return cache
    .getQueryCache()
    .findAll({ queryKey })
    .filter((query) => !query.isStaleByTime(staleTime))
    .flatMap(({ state }) => toList<Item>(state.data))
    .find((item) => item.id === id)
}

const toList = <Item>(value: unknown): Item[] => (Array.isArray(value) ? value : [])
