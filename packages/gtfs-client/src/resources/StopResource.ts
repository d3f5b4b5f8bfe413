/*
 * Reads stops over HTTP: one by id, those nearest a point, or a list that can be asked for by
 * area. Each method hands its path and query to `read`, which issues the GET on the inherited
 * `agent` and resolves to the body of the answer. The paths are written out because the inherited
 * `path` would start at `stops`, without the leading `gtfs/`.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import type { ListResponse } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import type { GtfsStop } from '../schemas'
import { read } from './read'
import { Resources } from '../vocabulary/resources'
import type { GtfsRouteMode } from '../vocabulary/route'

type DeparturesQuery = {
  numDeparturesPerStop?: number
  departuresTimeRange?: number
  language?: string
}

export type StopQuery = DeparturesQuery & {
  /** Only departures of this pattern. */
  patternId?: string
}

export type NearestStopsQuery = DeparturesQuery & {
  latitude: number
  longitude: number
  maxDistance?: number
  maxResults?: number
  modes?: GtfsRouteMode[]
}

/**
 * `Partial` makes each of the four area fields optional on its own, so the compiler accepts a
 * middle without its spans.
 */
export type StopsQuery = DeparturesQuery & Partial<SearchArea> & { fields?: string[] }

/** The middle of an area and its spans, in degrees. */
export type SearchArea = {
  searchAreaLatitude: number
  searchAreaLatitudeDelta: number
  searchAreaLongitude: number
  searchAreaLongitudeDelta: number
}

/** Stops of fixed routes with their next departures. */
export class StopResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.Stop, agent)
  }

  async get(id: string, params?: StopQuery): Promise<GtfsStop> {
    return read(this.agent, pathTo('gtfs/stops', id), params)
  }

  async getNearestStops(params: NearestStopsQuery): Promise<ListResponse<GtfsStop>> {
    return read(this.agent, 'gtfs/stops/nearest', params)
  }

  async getStops(params: StopsQuery): Promise<ListResponse<GtfsStop>> {
    return read(this.agent, 'gtfs/stops', params)
  }
}
