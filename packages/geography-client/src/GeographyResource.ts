/*
 * Sends the requests about geographies themselves, along with the routing data and change set
 * files under the same path. Simple operations come from the builders of GenericResource; the
 * methods written out here unwrap a response, drop it, or turn a 404 into null.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'

import { unlessNotFound } from './notFound'
import type {
  GeographyResponse,
  PublicFileResponse,
  RoutingDataInput,
  RoutingDataResponse,
} from './records'
import { Resources, type GeographyStatus, type RoutingDataVersion } from './vocabulary'

/**
 * Only these two statuses can be set by a caller, though a geography may report others. Both
 * fields are optional, so a change may touch just one.
 */
type GeographyChange = { name?: string; status?: Extract<GeographyStatus, 'ready' | 'archived'> }

export class GeographyResource extends GenericResource {
  /**
   * These fields are initialised after super() returns, so the builders already find the path and
   * agent in place.
   */
  readonly get = this.buildGet<GeographyResponse>()
  readonly post = this.buildPost<GeographyResponse, { name: string }>()
  readonly patch = this.buildPatch<void, GeographyChange>()

  constructor(agent: HttpAgent) {
    super(Resources.Geographies, agent)
  }

  /** All of them: this list has no pages. */
  async list(): Promise<GeographyResponse[]> {
    // The service answers with a bare array here, not the page record with data, total, limit and
    // skip.
    const { data } = await this.agent.get<GeographyResponse[]>(this.resource)
    return data
  }

  /** Nothing when the geography has no data of that version. */
  getRoutingData(
    geographyId: string,
    version: RoutingDataVersion,
  ): Promise<RoutingDataResponse | null> {
    const path = this.path(geographyId, 'routingData')
    // Only a 404 becomes null; a 500 still rejects. The version travels as a query parameter, not
    // in the path.
    return unlessNotFound(this.agent.get<RoutingDataResponse>(path, { params: { version } }), null)
  }

  async postRoutingData(geographyId: string, input: RoutingDataInput): Promise<void> {
    // Awaits the call so that failures reach the caller, and drops the response because the
    // service sends no content with it.
    await this.agent.post(this.path(geographyId, 'routingData'), input)
  }

  async uploadChangeSet(file: Blob): Promise<PublicFileResponse> {
    const form = new FormData()
    // The field has to be called 'upload', the name given in the service description. No content
    // type is set here, since the header must carry the boundary generated with the form.
    form.append('upload', file)
    const { data } = await this.agent.post<PublicFileResponse>(this.path('changeSetFile'), form)
    return data
  }
}
