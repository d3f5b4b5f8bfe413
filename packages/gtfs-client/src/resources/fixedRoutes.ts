/*
 * Reads fixed routes, their shapes and the choice of routes on display, and can also write that
 * choice. Each constructor puts `gtfs/` before its resource name, so `this.resource` is already
 * the full path and most reads use it as it stands. Only the lookup of a trip's direction shape
 * adds a segment to it.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import type { ListResponse } from '@quillon/http-client-utils/listing'
import { encodeSegment } from '@quillon/http-client-utils/pathTo'

import type { FixedRoute, FixedRouteForDisplay } from '../operatorRecords'
import type { FixedRouteDirectionShape } from '../records'
import type { FixedRouteShape } from '../schemas'
import { read } from './read'
import { Resources } from '../vocabulary/resources'
import type { GtfsDirectionType } from '../vocabulary/route'

export class FixedRouteResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(`gtfs/${Resources.FixedRoute}`, agent)
  }

  /**
   * The answer is a bare array, not a `ListResponse` with a total as for the shapes below.
   */
  async getFixedRoutes(): Promise<FixedRoute[]> {
    return read(this.agent, this.resource)
  }
}

/** Which routes riders and administrators see. */
export class FixedRouteForDisplayResource extends GenericResource {
  readonly post = this.buildPost<FixedRouteForDisplay>()
  readonly patch = this.buildPatch<FixedRouteForDisplay>()

  constructor(agent: HttpAgent) {
    super(`gtfs/${Resources.FixedRouteForDisplay}`, agent)
  }

  /**
   * Takes no id: a single record is read at the resource's own path. `patch` does need an id and
   * goes one segment deeper.
   */
  async getFixedRouteForDisplay(): Promise<FixedRouteForDisplay> {
    return read(this.agent, this.resource)
  }
}

export class FixedRouteShapeResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(`gtfs/${Resources.FixedRouteShape}`, agent)
  }

  /** All of them: this list has no pages. */
  async getFixedRouteShapes(): Promise<ListResponse<FixedRouteShape>> {
    return read(this.agent, this.resource)
  }
}

type DirectionShapesQuery = { routeId: string; directionId: GtfsDirectionType; date: string }

export class FixedRouteDirectionShapeResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(`gtfs/${Resources.FixedRouteDirectionShape}`, agent)
  }

  async getFixedRouteDirectionShapes({
    routeId,
    directionId,
    date,
  }: DirectionShapesQuery): Promise<ListResponse<FixedRouteDirectionShape>> {
    const params = { routeId: encodeURIComponent(routeId), directionId, date }
    return read(this.agent, this.resource, params)
  }

  /**
   * The replacement encodes the separators that `encodeSegment` leaves alone, so `1:23` ends up as
   * `1%3A23`. The path is then joined by hand, because the inherited `path` would encode the
   * percent sign again and send `1%253A23`.
   */
  async getFixedRouteDirectionShape(trip: {
    tripGtfsId: string
  }): Promise<FixedRouteDirectionShape> {
    // Other paths keep their colons; this one is matched with them encoded.
    const segment = encodeSegment(trip.tripGtfsId).replace(/[:@$&+,;=]/g, encodeURIComponent)
    return read(this.agent, `${this.resource}/${segment}`)
  }
}
