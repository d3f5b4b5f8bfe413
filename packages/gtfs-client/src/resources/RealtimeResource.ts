/*
 * Fetches live vehicle positions, trip updates and service alerts. The three methods work alike:
 * they pass the shared agent, a fixed path and the caller's filters to read, and return what it
 * resolves to, keeping no state between calls.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { HttpAgent } from '@quillon/http-client-utils/HttpAgent'

import type { RealtimeServiceAlert, RealtimeTripUpdate, RealtimeVehiclePosition } from '../schemas'
import { read } from './read'
import { Resources } from '../vocabulary/resources'

/** Where vehicles are now, how late they run, and what riders should know. */
export class RealtimeResource extends GenericResource {
  constructor(agent: HttpAgent) {
    super(Resources.Realtime, agent)
  }

  /**
   * Both filters are optional, but the object isn't: pass {} to ask without a filter.
   */
  async getVehiclePositions(params: {
    tripId?: string
    datasetId?: string
  }): Promise<RealtimeVehiclePosition[]> {
    return read(this.agent, 'gtfs/realtime/vehiclePositions', params)
  }

  async getTripUpdates(params: {
    tripId?: string
    stopId?: string
  }): Promise<RealtimeTripUpdate[]> {
    return read(this.agent, 'gtfs/realtime/tripUpdates', params)
  }

  /**
   * The one method here that can filter by route.
   */
  async getServiceAlerts(params: {
    routeId?: string
    tripId?: string
    stopId?: string
  }): Promise<RealtimeServiceAlert[]> {
    return read(this.agent, 'gtfs/realtime/serviceAlerts', params)
  }
}
