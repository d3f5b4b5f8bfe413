import { useQuery } from '@tanstack/react-query'

import type { GroupMembershipQuery } from '@quillon/api-client/client/groups'
import type { GroupMembershipResponse } from '@quillon/api-client/records/group'
import { GroupMembershipStatus } from '@quillon/api-client/vocabulary/group'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { StaleTime } from '@/app-core/queries/StaleTime'
import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

type Options<Data> = {
  select?: (memberships: GroupMembershipResponse[]) => Data
  enabled?: boolean
}

/** The rider's memberships in the organisation's groups. */
export const useListGroupMembershipsQuery = <Data = GroupMembershipResponse[]>(
  params: GroupMembershipQuery,
  options?: Options<Data>,
) =>
  useQuery({
    queryKey: [Resources.GroupMemberships, params],
    async queryFn() {
      const { groupMemberships } = ApiClientBuilder.build()
      const { data } = await groupMemberships.list(params, true)
      return data
    },
    staleTime: StaleTime.SHORT_TERM,
    ...untilAnswered(),
    ...options,
  })

const getGroupIds = (memberships: GroupMembershipResponse[]) =>
  memberships.map(({ groupId }) => groupId)

/** The groups of the signed-in rider, who may use what is offered to them. */
export function useRiderGroupIds() {
  const userId = useObserverSelector(() => AuthenticatorHelper.rider?.id)
  return useListGroupMembershipsQuery(
    { userId, status: GroupMembershipStatus.Active },
    { select: getGroupIds, enabled: Boolean(userId) },
  )
}
