import { z } from 'zod'

import type { GroupMembershipResponse } from '@quillon/api-client/records/group'
import { GroupMembershipStatus } from '@quillon/api-client/vocabulary/group'

import { listAnswer } from '../core/list'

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
]
