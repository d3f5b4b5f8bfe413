import {
  useInfiniteQuery,
  type InfiniteData,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query'

import type { ListQuery, ListResponse } from '@quillon/http-client-utils/listing'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import { ApiClientBuilder, type ApiClient } from '@/app-core/clients/ApiClientBuilder'

export const JOURNEY_PAGE_LIMIT = 10

type Question<Row, Filter> = {
  resource: string
  orderBy: string
  filter: Filter
  list: (client: ApiClient, query: Filter & ListQuery) => Promise<ListResponse<Row>>
}

export type PagedListOptions<Row> = Partial<
  UseInfiniteQueryOptions<ListResponse<Row>, Error, InfiniteData<Row[]>, readonly unknown[], number>
>

/** The rider's records page by page, the next first unless the filter says otherwise. */
export const usePagedList = <Row, Filter extends ListQuery>(
  { resource, orderBy, filter, list }: Question<Row, Filter>,
  options?: PagedListOptions<Row>,
) =>
  useInfiniteQuery({
    queryKey: [resource, filter],
    queryFn({ pageParam }) {
      const { limit = JOURNEY_PAGE_LIMIT } = filter
      return list(ApiClientBuilder.build(), {
        orderBy,
        orderDirection: OrderDirection.Ascending,
        ...filter,
        limit,
        skip: pageParam * limit,
      })
    },
    initialPageParam: 0,
    getNextPageParam({ limit, total }, pages) {
      const isLast = pages.length * (limit || JOURNEY_PAGE_LIMIT) >= total
      return isLast ? undefined : pages.length
    },
    select: ({ pages, pageParams }) => ({ pages: pages.map(({ data }) => data), pageParams }),
    ...options,
  })
