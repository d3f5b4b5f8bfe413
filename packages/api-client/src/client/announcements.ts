/*
 * Offers the generic operations on announcements and a call for the active ones.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { Announcement } from '../records/announcement'

export class AnnouncementResource extends GenericResource {
  readonly get = this.buildGet<Announcement>()
  readonly list = this.buildList<Announcement>()
  readonly patch = this.buildPatch<Announcement>()
  readonly post = this.buildPost<Announcement>()

  /** What concerns a rider now, at this place if one is given. */
  async listActive(params: {
    latitude: number | null
    longitude: number | null
  }): Promise<Announcement[]> {
    const { data } = await this.agent.get<{ announcements: Announcement[] }>(this.path('active'), {
      params,
    })
    // The server wraps this list in an object, so `{ announcements: ['a'] }` reaches the caller as
    // `['a']`.
    return data.announcements
  }
}
