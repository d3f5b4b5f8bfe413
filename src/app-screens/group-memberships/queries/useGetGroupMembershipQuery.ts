import { useQuery } from '@tanstack/react-query'

import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'

/** One membership by its own id. */
export const useGetGroupMembershipQuery = (id: string) =>
  useQuery({
    queryKey: [Resources.GroupMemberships, id],
    queryFn: () => ApiClientBuilder.build().groupMemberships.get(id),
    staleTime: StaleTime.SHORT_TERM,
  })
