import { useQuery, type UseQueryOptions } from '@tanstack/react-query'

import type { UserFleetAgreement } from '@quillon/api-client/client/userFleetAgreements'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'

export const UserFleetAgreementsQueryKey = Resources.UserFleetAgreements

type Options = Omit<UseQueryOptions<UserFleetAgreement[]>, 'queryKey' | 'queryFn'>

/** What a rider has answered about outside fleets; every answer is kept. */
export const useListUserFleetAgreements = (filter: { userId?: string }, options?: Options) =>
  useQuery({
    queryKey: [UserFleetAgreementsQueryKey, filter],
    async queryFn() {
      if (!filter.userId) return []
      const { userFleetAgreements } = ApiClientBuilder.build()
      const { data } = await userFleetAgreements.list(filter, true)
      // Without its fleet, as when that is gone, an answer says nothing.
      return data.filter(({ fleetStub }) => fleetStub)
    },
    staleTime: StaleTime.SHORT_TERM,
    ...untilAnswered(),
    ...options,
  })
