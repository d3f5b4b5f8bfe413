/*
 * Fetches metrics of several kinds with one request to the resource's own path.
 */
import { bodyOf } from '@quillon/api-client/client/bodyOf'
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type {
  AssignmentMetricsResponse,
  CaseMetricsResponse,
  GroupMembershipMetricsResponse,
} from '../records/metrics'
import type { OrviaMetricsQuery } from '../records/queries'

/**
 * One answer can mix these shapes, so a caller has to tell them apart entry by entry.
 */
export type OrviaMetrics =
  CaseMetricsResponse | AssignmentMetricsResponse | GroupMembershipMetricsResponse

export class OrviaMetricsResource extends GenericResource {
  /**
   * metrics may be absent, which differs from an empty list.
   */
  async fetch(params: OrviaMetricsQuery): Promise<{ metrics?: OrviaMetrics[] }> {
    return bodyOf(this.agent.get(this.resource, { params }))
  }
}
