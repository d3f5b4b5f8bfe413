import type { RequestQuery } from '@quillon/api-client/client/requests'
import type { Request } from '@quillon/api-client/records/request'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { usePagedList, type PagedListOptions } from './usePagedList'

export const useListPagedRequests = (filter: RequestQuery, options?: PagedListOptions<Request>) =>
  usePagedList(
    {
      resource: Resources.Requests,
      orderBy: 'requestedPickupTs',
      filter,
      list: (client, query) => client.requests.list(query),
    },
    options,
  )
