import { GroupMembershipStatus } from '@quillon/api-client/vocabulary/group'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { deleteGroupMembership } from '@/app-core/api/riders'
import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds, readSeconds } from '@/app-core/clients/timeouts'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'

const refresh = () => void queryClient.invalidateQueries({ queryKey: [Resources.GroupMemberships] })

async function fetchMemberships() {
  const { groupMemberships } = ApiClientBuilder.build({ timeoutSeconds: readSeconds })
  const { Active: status } = GroupMembershipStatus
  const query = { userId: AuthenticatorHelper.rider?.id, status }
  return (await groupMemberships.list(query, true)).data
}

/** Fails with the platform's words when no group has this code. */
export async function joinGroup(secretCode: string): Promise<void> {
  const before = new Set<string>()
  await doOnce<unknown>(`join the group of ${secretCode}`, {
    prepare: async () => (await fetchMemberships()).forEach(({ id }) => before.add(id)),
    send: () =>
      ApiClientBuilder.build({ timeoutSeconds: busySeconds }).users.joinRiderGroup({ secretCode }),
    look: async () => (await fetchMemberships()).find(({ id }) => !before.has(id)),
  })
  refresh()
}

/** Groups are left by their own id, not by that of the membership. */
export async function leaveGroup(groupId: string): Promise<void> {
  await doOnce<unknown>(`leave group ${groupId}`, {
    send: () => deleteGroupMembership(groupId, { timeoutSeconds: busySeconds }),
    async look() {
      const isMember = (await fetchMemberships()).some((each) => each.groupId === groupId)
      return isMember ? undefined : true
    },
  })
  refresh()
}

export async function saveMembership(id: string, metadata: Record<string, unknown>) {
  const isSameSession = noteSession()
  const { groupMemberships } = ApiClientBuilder.build({ timeoutSeconds: busySeconds })
  const membership = await groupMemberships.patch(id, { metadata })
  if (!isSameSession()) return
  queryClient.setQueryData([Resources.GroupMemberships, id], membership)
  refresh()
}
