/*
 * Reads rental stations, either one by id or those of an area, through `read` and the inherited
 * `agent`. The two answers differ in type: an area yields the minimal record, so a caller that
 * needs the full one has to follow up with `get`.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'
import type { ListResponse } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import type { GtfsVehicleRentalStation, MinimalGtfsVehicleRentalStation } from '../records'
import { read } from './read'
import type { SearchArea } from './StopResource'
import { Resources } from '../vocabulary/resources'

/** Stations of shared bicycles, scooters and cars. */
export class VehicleRentalStationResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.VehicleRentalStation, agent)
  }

  async get(id: string): Promise<GtfsVehicleRentalStation> {
    return read(this.agent, pathTo('gtfs/vehicleRentalStations', id))
  }

  /**
   * Unlike `StopsQuery`, this takes the area whole: leaving out one of its four fields doesn't
   * compile.
   */
  async getStationsByArea(
    params: SearchArea,
  ): Promise<ListResponse<MinimalGtfsVehicleRentalStation>> {
    return read(this.agent, 'gtfs/vehicleRentalStations', params)
  }
}
