import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { Announcement } from '../records/announcement'

export class AnnouncementResource extends GenericResource {
  readonly get = this.buildGet<Announcement>()
  readonly list = this.buildList<Announcement>()
  readonly patch = this.buildPatch<Announcement>()
  readonly post = this.buildPost<Announcement>()

  /** What concerns a rider at this place now. */
  async listActive(params: { latitude: number; longitude: number }): Promise<Announcement[]> {
    const { data } = await this.agent.get<{ announcements: Announcement[] }>(this.path('active'), {
      params,
    })
    return data.announcements
  }
}
