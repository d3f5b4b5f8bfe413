import { useQuery } from '@tanstack/react-query'

import type { PartyChange } from '@quillon/api-client/client/requests'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'

/** What a booked ride would cost with another party. */
export const useGetFareEstimate = (requestId?: string | null, change?: PartyChange | null) =>
  useQuery({
    queryKey: [Resources.Requests, requestId, 'fareEstimate', change],
    async queryFn() {
      if (!requestId || !change) throw new Error('Request ID and payload are required')
      return ApiClientBuilder.build().requests.createFareEstimate(requestId, change)
    },
    enabled: Boolean(requestId && change),
    retry: false,
  })
