import { GroupMembershipStatus } from '@quillon/api-client/vocabulary/group'
import { Resources } from '@quillon/api-client/vocabulary/resources'

import { ApiClientBuilder, type ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'

const refresh = () => void queryClient.invalidateQueries({ queryKey: [Resources.GroupMemberships] })

async function fetchMemberships({ groupMemberships }: ApiClient) {
  const { Active: status } = GroupMembershipStatus
  const query = { userId: AuthenticatorHelper.rider?.id, status }
  return (await groupMemberships.list(query, true)).data
}

/** Fails with the platform's words when no group has this code. */
export const joinGroup = (secretCode: string) =>
  doOnce<unknown, string[]>({
    name: 'join a group',
    wish: secretCode,
    prepare: async (read) => (await fetchMemberships(read)).map(({ id }) => id),
    send: ({ users }) => users.joinRiderGroup({ secretCode }),
    find: async (read, idsBefore) =>
      (await fetchMemberships(read)).find(({ id }) => !idsBefore.includes(id)),
    onEffect: refresh,
  })

/** Groups are left by their own id, not by that of the membership. */
export const leaveGroup = (groupId: string) =>
  doOnce<unknown>({
    name: `leave group ${groupId}`,
    send: ({ users }) => users.leaveRiderGroupById(groupId),
    async find(read) {
      const isMember = (await fetchMemberships(read)).some((each) => each.groupId === groupId)
      return isMember ? undefined : true
    },
    onEffect: refresh,
  })

export async function saveMembership(id: string, metadata: Record<string, unknown>) {
  const isSameSession = noteSession()
  const { groupMemberships } = ApiClientBuilder.build()
  const membership = await groupMemberships.patch(id, { metadata })
  if (!isSameSession()) return
  queryClient.setQueryData([Resources.GroupMemberships, id], membership)
  refresh()
}
