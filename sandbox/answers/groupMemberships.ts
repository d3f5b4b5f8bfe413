/*
 * Shows riders their group memberships and lets them join and leave groups. Joining goes by a
 * secret code and leaving by the id of the group, while reading or changing a single membership
 * goes by the membership's own id. Lookups of memberships carry the rider's id.
 */
import { z } from 'zod'

import type { Group, GroupMembershipResponse } from '@quillon/api-client/records/group'
import { GroupMembershipStatus } from '@quillon/api-client/vocabulary/group'
import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { ValidationError } from '@quillon/error-types/requestErrors'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import { addGroupMembership } from '../worlds/builders/group'

/** Riders' places in the organisation's groups. */
export const groupMemberships = [
  listAnswer('GET /groupMemberships', {
    filters: {
      userId: z.uuid().optional(),
      status: z.enum(GroupMembershipStatus).optional(),
    },
    rows: ({ agency, rider, query: { status } }): GroupMembershipResponse[] =>
      agency.groupMemberships.where({ userId: rider.id, status }),
  }),

  answer('GET /groupMemberships/:id', {
    reply: ({ agency, rider, params }): GroupMembershipResponse =>
      agency.groupMemberships.get(params.id, { userId: rider.id }),
  }),

  answer('PATCH /groupMemberships/:id', {
    body: { metadata: z.record(z.string(), z.unknown()) },
    reply: ({ agency, rider, params, body }): GroupMembershipResponse =>
      agency.groupMemberships.change(
        agency.groupMemberships.get(params.id, { userId: rider.id }),
        body,
      ),
  }),

  answer('GET /groups/:id', { reply: ({ agency, params }): Group => agency.groups.get(params.id) }),

  answer('POST /users/me/rider/group', {
    body: { secretCode: z.string() },
    status: 201,
    reply({ world, agency, rider, body }): GroupMembershipResponse {
      // The body holds just the secret code, so it serves as a search condition as it is. If
      // several active groups had the same code, the first would be joined.
      const [group] = agency.groups.where({ status: 'active', ...body })
      if (!group) throw new NotFoundError('group')
      const { id: groupId } = group
      // Only an active membership stands in the way; one with another status doesn't keep the
      // rider from joining again.
      const isMember = agency.groupMemberships.where({
        userId: rider.id,
        status: 'active',
        groupId,
      }).length
      if (isMember) throw new ValidationError('You are a member of this group already')
      return addGroupMembership(world, agency, rider, group)
    },
  }),

  answer('DELETE /users/me/rider/group/:id', {
    reply({ agency, rider, params }) {
      // The id in the path is the group's, not the membership's. Memberships of any status are
      // found, and all of them go, so no old one is left behind for this group.
      const memberships = agency.groupMemberships.where({ userId: rider.id, groupId: params.id })
      if (!memberships.length) throw new NotFoundError('groupMembership', { metadata: params })
      for (const membership of memberships) agency.groupMemberships.remove(membership)
    },
  }),
]
