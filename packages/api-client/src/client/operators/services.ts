/*
 * Covers services, zones, time rules, fares and routes. Records with a shared type get their
 * methods from the build functions, which carry that type into the answers; the others are
 * declared by method name. Calls that fit neither pattern spell out their path.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { Service } from '../../records/service'
import type { TimeRule } from '../../records/timeRule'
import type { Zone } from '../../records/zone'
import { bodyOf } from '../bodyOf'
import { defineResource } from '../defineResource'

/**
 * No del is built here, unlike for zones and time rules.
 */
export class ServiceResource extends GenericResource {
  readonly get = this.buildGet<Service>()
  readonly list = this.buildList<Service>()
  readonly post = this.buildPost<Service>()
  readonly patch = this.buildPatch<Service>()
}

/**
 * The centroid call lies under organizations, not under the zone resource, so its route is written
 * in full.
 */
export class ZoneResource extends defineResource([], {
  getOrganizationZonesCentroid: 'GET organizations/zones/centroid',
}) {
  readonly get = this.buildGet<Zone>()
  readonly list = this.buildList<Zone>()
  readonly post = this.buildPost<Zone>()
  readonly patch = this.buildPatch<Zone>()
  readonly del = this.buildDel()
}

export class ZoneAreaResource extends defineResource(['get', 'list', 'post', 'patch', 'del']) {}

export class TimeRuleResource extends GenericResource {
  readonly get = this.buildGet<TimeRule>()
  readonly list = this.buildList<TimeRule>()
  readonly patch = this.buildPatch<TimeRule>()
  readonly post = this.buildPost<TimeRule>()
  readonly del = this.buildDel()
}

export class FareRuleResource extends defineResource(['get', 'list', 'patch', 'post', 'del']) {}

export class RouteResource extends defineResource(['get', 'list', 'post', 'patch', 'del']) {}

export class RouteAssignmentResource extends defineResource(['post', 'del', 'list']) {
  async getAssignmentState(date: string): Promise<unknown> {
    // The path is given literally because this.path would put it beneath the route assignments.
    return bodyOf(this.agent.get('routeAssignmentState', { params: { date } }))
  }
}

/**
 * bulkPut sends its one argument as the body to the collection's path, with no id.
 */
export class MultimodalFracSettingResource extends defineResource(['list'], {
  bulkPut: 'PUT multimodalFracSettings',
}) {}

export class ServiceMultimodalFracSettingResource extends defineResource(['list'], {
  bulkPut: 'PUT serviceMultimodalFracSettings',
}) {}

export class SamplePointsResource extends defineResource(['post']) {}
