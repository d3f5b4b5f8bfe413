import { useQuery } from '@tanstack/react-query'

import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'

/** A booked ride as the platform holds it. */
export const useGetRequest = (id: string | null | undefined) =>
  useQuery({
    queryKey: [Resources.Requests, id],
    async queryFn() {
      if (!id) throw new Error('Request ID is required')
      return ApiClientBuilder.build().requests.get(id)
    },
    enabled: Boolean(id),
  })
