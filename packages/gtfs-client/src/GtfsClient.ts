/*
 * Gathers the resources a rider's program reads into one object. GtfsClient.build(options),
 * inherited from TransitClient, makes one HTTP agent and passes it to the constructor; the fields
 * below and the inherited ones then share that agent and its settings.
 */
import {
  FixedRouteDirectionShapeResource,
  FixedRouteForDisplayResource,
  FixedRouteResource,
  FixedRouteShapeResource,
} from './resources/fixedRoutes'
import { GraphResource, OrganizationGraphResource } from './resources/graphs'
import { StopResource } from './resources/StopResource'
import { TripResource } from './resources/TripResource'
import { VehicleRentalStationResource } from './resources/VehicleRentalStationResource'
import { TransitClient } from './TransitClient'

/** The transit-data service for riders: stops, trips, routes on the map, rental stations. */
export class GtfsClient extends TransitClient {
  /**
   * The parent constructor has stored the agent before these initialisers run, so this.agent is
   * already set here.
   */
  readonly stop = new StopResource(this.agent)
  readonly trip = new TripResource(this.agent)
  readonly vehicleRentalStation = new VehicleRentalStationResource(this.agent)
  readonly fixedRoute = new FixedRouteResource(this.agent)
  readonly fixedRouteForDisplay = new FixedRouteForDisplayResource(this.agent)
  readonly fixedRouteShape = new FixedRouteShapeResource(this.agent)
  readonly fixedRouteDirectionShape = new FixedRouteDirectionShapeResource(this.agent)
  /**
   * SuperAdminGtfsClient offers this same resource class under the plural name graphs, so calls
   * written for one client don't fit the other unchanged.
   */
  readonly graph = new GraphResource(this.agent)
  readonly organizationGraph = new OrganizationGraphResource(this.agent)
}
