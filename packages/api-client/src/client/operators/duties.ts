/*
 * Calls for duties and what surrounds them: schedules, slots, offers, breaks, delays and the live
 * operations of drivers and dispatchers. Most are declared as operation names or routes. The
 * schedule lists are the exception: three public methods pass their part of the path to
 * `listSchedules`, which fetches a single page or lets `fetchAll` walk through them all.
 */
import type { ListQuery, ListResponse } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import { Resources } from '../../vocabulary/resources'
import { bodyOf } from '../bodyOf'
import { defineOperations, defineResource, listAt } from '../defineResource'

/**
 * Leaves out `total`, so code that pages through schedules can't rely on a count.
 */
type SchedulePage = Omit<ListResponse<unknown>, 'total'>

export class DutyResource extends defineResource(['post', 'patch', 'del', 'get', 'list'], {
  getLastVehicleLocation: 'GET duties/{id}/vehicleLocation',
  postVehicleLocation: 'POST duties/{id}/vehicleLocation',
  cancel: 'POST duties/{id}/cancellation',
  assign: 'POST duties/{id}/assign -> nothing',
  getPolyline: 'GET duties/{id}/polyline',
  getStub: 'GET duties/{id}/stub',
  getHistory: 'GET duties/{id}/history',
  search: 'GET duties/search',
  postDutyComment: 'POST duties/{id}/comments',
  listDutyComments: 'GET duties/{id}/comments',
  export: 'GET duties/export',
  listDutyActivity: 'GET duties/{id}/activity',
  postBulk: 'POST duties/bulk',
  postBulkCancel: 'POST duties/bulkCancel',
  postBulkCopy: 'POST duties/bulkCopy',
  postBulkDelete: 'POST duties/bulkDelete',
}) {
  readonly listStubs = listAt('dutyStubs', this.agent)

  listDutySchedulesDuties(params: ListQuery, fetchAll = false) {
    return this.listSchedules('duties', params, fetchAll)
  }

  listDutySchedulesRequests(params: ListQuery, fetchAll = false) {
    return this.listSchedules('requests', params, fetchAll)
  }

  listDutySchedulesSlots(params: ListQuery, fetchAll = false) {
    return this.listSchedules('slots', params, fetchAll)
  }

  /** Schedules don't tell their total, so the last page is the one that isn't full. */
  async fetchAll(path: string, params: ListQuery = {}): Promise<unknown[]> {
    // Its length doubles as the next offset. With 250 rows and a limit of 100, the calls skip 0,
    // 100 and 200, and the third page, with 50 rows, ends the loop.
    const rows: unknown[] = []
    while (true) {
      // The order of the spread matters: callers may override the sorting, but `skip` comes last
      // so that theirs can't disturb the paging. Sorting by creation time, oldest first, puts new
      // rows at the end instead of shifting pages already read.
      const { data: page } = await this.agent.get<SchedulePage>(path, {
        params: { orderBy: 'createdAt', orderDirection: 'ASC', ...params, skip: rows.length },
      })
      rows.push(...page.data)
      // The length is compared with the limit in the answer, which may differ from the one
      // requested. With exactly 200 rows and a limit of 100, a third, empty page ends the loop;
      // the check for zero also stops it should the limit be 0.
      if (page.data.length === 0 || page.data.length < page.limit) return rows
    }
  }

  fetchAllRequests(path: string, params?: ListQuery) {
    return this.fetchAll(path, params)
  }

  fetchAllSlots(path: string, params?: ListQuery) {
    return this.fetchAll(path, params)
  }

  private async listSchedules(
    part: string,
    params: ListQuery,
    fetchAll: boolean,
  ): Promise<SchedulePage> {
    const path = pathTo(Resources.DutySchedules, part)
    // A single page is returned as answered, with the caller's parameters untouched and no default
    // sorting.
    if (!fetchAll) return bodyOf(this.agent.get(path, { params }))
    const data = await this.fetchAll(path, params)
    // Shapes the collected rows like one page that starts at 0, so both branches return the same
    // type; 250 rows give a limit of 250, not the page size used to fetch them.
    return { data, skip: 0, limit: data.length }
  }
}

export class SlotResource extends defineResource(['get', 'list']) {}

export class DutyRequestOfferResource extends defineResource(['get', 'list']) {}

export class DutyConversationResource extends defineResource(['get', 'list']) {}

export class DutyDelayResource extends defineResource(['list', 'get']) {}

export class BreakPolicyResource extends defineResource(['get', 'list', 'patch', 'post', 'del']) {}

export class DriverBreakResource extends defineResource(['get', 'list', 'post', 'patch'], {
  createAsap: 'POST driverBreaks/asap',
  cancel: 'POST driverBreaks/{id}/cancellation',
}) {}

export class DriverBreakReasonResource extends defineResource(['get', 'list', 'post', 'patch']) {}

export class DriverOperationsResource extends defineOperations({
  completeSlot: 'POST driverOperations/completeSlot',
  completeDuty: 'POST driverOperations/completeDuty',
  recordDriverRiderCall: 'POST driverOperations/riderCallEvent -> nothing',
  getRiderPhoto: 'GET driverOperations/riders/{id}/photo',
}) {
  /**
   * The duty id goes in the body of a POST, though the call obtains a token.
   */
  async getConversationToken(dutyId: string): Promise<unknown> {
    return bodyOf(this.agent.post('driverOperations/conversationToken', { dutyId }))
  }
}

export class DriverBehaviourResource extends defineResource(['get', 'list', 'patch']) {}

export class DispatcherOperationsResource extends defineOperations({
  getConversationToken: 'POST dispatcherOperations/conversationToken',
  updateMessageAttributes: 'POST dispatcherOperations/updateMessageAttributes',
}) {}
