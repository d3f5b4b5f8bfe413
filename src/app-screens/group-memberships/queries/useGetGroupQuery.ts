import { useQuery } from '@tanstack/react-query'

import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'

export const useGetGroupQuery = (id: string | undefined) =>
  useQuery({
    queryKey: [Resources.Groups, id],
    async queryFn() {
      if (!id) throw new Error('Group ID is required')
      return ApiClientBuilder.build().groups.get(id)
    },
    enabled: Boolean(id),
    staleTime: StaleTime.LONG_TERM,
  })
