/*
 * Reads and changes organisations and what hangs beneath them, such as settings, display zones and
 * child organisations. Typed record methods are instance fields made by the build functions,
 * further operations come from organizationRoutes, and most methods written out here put the
 * organisation's id in the path and unwrap the body.
 */
import type { ListQuery } from '@quillon/http-client-utils/listing'

import { bodyOf } from './bodyOf'
import { defineResource } from './defineResource'
import { organizationRoutes } from './operatorRoutes'
import type { Organization } from '../records/organization'
import type { RiderAppSettings } from '../records/riderAppSettings'
import type { DisplayZone } from '../records/zone'
import type { CreatedInterface } from '../vocabulary/createdInterface'

export class OrganizationResource extends defineResource([], organizationRoutes) {
  readonly get = this.buildGet<Organization>()
  /**
   * The search filter is added to the usual list query, and the search method below depends on it.
   */
  readonly list = this.buildList<Organization, ListQuery & { search?: string }>()
  readonly patch = this.buildPatch<Organization>()
  readonly post = this.buildPost<Organization>()
  readonly del = this.buildDel()

  async getRiderAppSettings(id: string): Promise<RiderAppSettings> {
    return bodyOf(this.agent.get(this.path(id, 'riderAppSettings')))
  }

  /** The areas that a rider can travel in, merged for the map. */
  async getDisplayZones(
    id: string,
    type: CreatedInterface,
    riderId?: string,
    shouldMerge = true,
    zoneIds?: string[],
    focusedZoneIds?: string[],
    signal?: AbortSignal,
  ): Promise<DisplayZone[]> {
    // shouldMerge becomes true when the argument is left out or undefined; an explicit false is
    // kept.
    const params = { type, riderId, shouldMerge, zoneIds, focusedZoneIds }
    return bodyOf(this.agent.get(this.path(id, 'displayZones'), { params, signal }))
  }

  /** The same for lists of zones that a query can't hold. */
  async postDisplayZones(
    id: string,
    type: CreatedInterface,
    riderId?: string,
    shouldMerge = true,
    zoneIds?: string[],
    focusedZoneIds?: string[],
    signal?: AbortSignal,
  ): Promise<DisplayZone[]> {
    const body = { type, riderId, shouldMerge, zoneIds, focusedZoneIds }
    // With the filters in the body, the signal moves to the third argument of post, since the
    // second is the body.
    return bodyOf(this.agent.post(this.path(id, 'displayZones'), body, { signal }))
  }

  async getFleetDisplayZones(
    id: string,
    fleetId: string,
    signal?: AbortSignal,
  ): Promise<DisplayZone[]> {
    const params = { fleetId }
    return bodyOf(this.agent.get(this.path(id, 'fleetDisplayZones'), { params, signal }))
  }

  async search(text: string): Promise<unknown> {
    return this.list({ search: text })
  }

  async joinOrganization(id: string): Promise<void> {
    // Sends an empty object as the body and drops the answer.
    await this.agent.post(this.path(id, 'join'), {})
  }

  async listAllSuperAdmins(id: string): Promise<unknown[]> {
    // allPageFetcher gives a plain array in place of a list answer, so callers don't handle pages
    // themselves.
    return this.allPageFetcher.fetch(this.path(id, 'superAdmins'))
  }

  async listAllChildren(id: string, params?: ListQuery): Promise<Organization[]> {
    return this.allPageFetcher.fetch(this.path(id, 'children'), params)
  }
}
