/*
 * Reads one trip by id with a GET below `gtfs/trips`. An id that `pathTo` refuses, such as `..`,
 * rejects the promise before a request is made, because `get` is async.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import type { GtfsTrip } from '../schemas'
import { read } from './read'
import { Resources } from '../vocabulary/resources'

/** Trips of fixed routes with their stop times. */
export class TripResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.Trip, agent)
  }

  async get(id: string, params?: { patternId?: string; language?: string }): Promise<GtfsTrip> {
    return read(this.agent, pathTo('gtfs/trips', id), params)
  }
}
