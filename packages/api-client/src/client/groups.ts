/*
 * Typed calls for groups and for memberships in them. The usual operations are built by
 * `GenericResource` helpers, and memberships add one metrics call under their own path. Membership
 * reads are typed as `GroupMembershipResponse`, separate from `Group`.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import { bodyOf } from './bodyOf'
import type { Group, GroupMembershipResponse } from '../records/group'
import type { GroupMembershipStatus } from '../vocabulary/group'

export class GroupResource extends GenericResource {
  readonly get = this.buildGet<Group>()
  readonly list = this.buildList<Group>()
  readonly patch = this.buildPatch<Group>()
  readonly post = this.buildPost<Group>()
  readonly del = this.buildDel()
}

export type GroupMembershipQuery = ListQuery & { userId?: string; status?: GroupMembershipStatus }

export class GroupMembershipResource extends GenericResource {
  readonly get = this.buildGet<GroupMembershipResponse>()
  readonly list = this.buildList<GroupMembershipResponse, GroupMembershipQuery>()
  readonly patch = this.buildPatch<GroupMembershipResponse>()
  readonly post = this.buildPost<GroupMembershipResponse>()

  /**
   * `bodyOf` hands back the body without the response around it; typed `unknown`, so callers must
   * narrow it before use.
   */
  async getOrviaMetrics(params?: object): Promise<unknown> {
    return bodyOf(this.agent.get(this.path('orviaMetrics'), { params }))
  }
}
