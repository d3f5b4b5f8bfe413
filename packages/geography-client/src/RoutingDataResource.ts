import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import type { ListResponse } from '@quillon/http-client-utils/listing'

import { unlessNotFound } from './notFound'
import type { RoutingDataResponse } from './records'
import { Resources, type RoutingDataVersion } from './vocabulary'

type RoutingDataQuery = { geographyIds: string[]; version?: RoutingDataVersion }

export class RoutingDataResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.RoutingData, agent)
  }

  list(query: RoutingDataQuery): Promise<ListResponse<RoutingDataResponse>> {
    return unlessNotFound(
      this.agent.get<ListResponse<RoutingDataResponse>>(this.resource, { params: query }),
      { data: [], total: 0, limit: 0, skip: 0 },
    )
  }
}
