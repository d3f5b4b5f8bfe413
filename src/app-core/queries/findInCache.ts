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
 * What a list has told of a record, for the query that asks for that one alone: it is there at once, also
 * without a connection. Only a fresh list saves the question.
 */
export function startFromList<Item extends { id: string }>(
  cache: QueryClient,
  queryKey: QueryKey,
  id: string,
) {
  const isWanted = (item: Item) => item.id === id
  const findList = () =>
    cache.getQueryCache().find({
      queryKey,
      exact: false,
      predicate: ({ state }) => toList<Item>(state.data).some(isWanted),
    })?.state
  return {
    initialData: () => toList<Item>(findList()?.data).find(isWanted),
    initialDataUpdatedAt() {
      const list = findList()
      return list?.isInvalidated ? 0 : list?.dataUpdatedAt
    },
  }
}

const toList = <Item>(value: unknown): Item[] => (Array.isArray(value) ? value : [])
