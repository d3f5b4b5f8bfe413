/*
 * Reads, uploads and deletes schedule feeds, and fetches generated ones. The inherited builders
 * make the plain calls from the resource name given to super, while post and generateGtfsFlex use
 * the agent directly because they send a form and receive bytes.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'

import type { Gtfs } from '../operatorRecords'
import { Resources } from '../vocabulary/resources'

export type FlexFeedQuery = {
  keepOnlyServiceIds?: string[]
  removeServiceIds?: string[]
  meanDurationOffsetOverride?: number
  meanDurationFactorOverride?: number
  safeDurationOffsetOverride?: number
  safeDurationFactorOverride?: number
}

/** Uploaded schedule feeds, and the feeds made of an organisation's on-demand services. */
export class GtfsResource extends GenericResource {
  readonly list = this.buildList<Gtfs>()
  readonly get = this.buildGet<Gtfs>()
  readonly del = this.buildDel()

  constructor(agent: HttpAgent) {
    super(Resources.Gtfs, agent)
  }

  async post({ file, fileName }: { file: Blob; fileName: string }): Promise<Gtfs> {
    const form = new FormData()
    // The part must be called 'gtfs', the field that the description of POST-gtfs declares.
    form.append('gtfs', file, fileName)
    const headers = { 'Content-Type': 'multipart/form-data' }
    const { data } = await this.agent.post<Gtfs>(this.resource, form, { headers })
    return data
  }

  /** The bytes of the generated feed. */
  async generateGtfsFlex(organizationId: string, params?: FlexFeedQuery): Promise<ArrayBuffer> {
    const path = this.path('generate', 'organization', organizationId)
    // Asks for raw bytes, since decoding a binary feed as text would corrupt it.
    const { data } = await this.agent.get(path, { params, responseType: 'arraybuffer' })
    return data
  }
}
