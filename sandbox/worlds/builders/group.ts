import type { Group, GroupMembershipResponse } from '@quillon/api-client/records/group'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import type { Agency, World } from '../../core/World'

export const addGroup = (
  world: World,
  agency: Agency,
  given: Pick<Group, 'name' | 'secretCode'> & Partial<Group>,
) => agency.groups.add({ ...world.stamp(), description: null, status: 'active', ...given })

/** Makes a rider a member of the group, for good. */
export const addGroupMembership = (
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  { id: groupId, name, description = null }: Group & { id: string },
  given: Partial<GroupMembershipResponse> = {},
): GroupMembershipResponse =>
  agency.groupMemberships.add({
    ...world.stamp(),
    userId: rider.id,
    groupId,
    group: { name, description },
    metadata: {},
    status: 'active',
    expiryTs: null,
    startTs: null,
    ...given,
  })
