/*
 * Gives access to route shapes and direction shapes, each in two ways. The generic `list` asks the
 * resource's own path, while the named method asks for the shapes of one distribution below
 * `multimodal/distribution`.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import type { ListResponse } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import type { DirectionShape, RouteShapeWithStopsAndPolylines } from '../operatorRecords'
import { read } from './read'
import { Resources } from '../vocabulary/resources'

/* Shapes of the routes in a distribution of a schedule. */

export class RouteShapeResource extends GenericResource {
  /**
   * Field initialisers run after `super` has returned; the function built here reads `resource`
   * and `agent` only when it is called.
   */
  readonly list = this.buildList<RouteShapeWithStopsAndPolylines>()

  constructor(agent: HttpAgent) {
    super(Resources.RouteShape, agent)
  }

  /**
   * For a distribution `d1` this requests `multimodal/distribution/d1/routeShape`, not the
   * `routeShape` path that `list` uses.
   */
  async getRouteShapes(
    distributionId: string,
  ): Promise<ListResponse<RouteShapeWithStopsAndPolylines>> {
    return read(this.agent, pathTo('multimodal/distribution', distributionId, 'routeShape'))
  }
}

export class DirectionShapeResource extends GenericResource {
  readonly list = this.buildList<DirectionShape>()

  constructor(agent: HttpAgent) {
    super(Resources.DirectionShape, agent)
  }

  async getDirectionShapes(distributionId: string): Promise<ListResponse<DirectionShape>> {
    return read(this.agent, pathTo('multimodal/distribution', distributionId, 'directionShape'))
  }
}
