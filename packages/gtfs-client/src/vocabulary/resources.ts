/*
 * Maps resource names to path parts that the resource classes build on. Only `OrganizationGraph`
 * carries its own `gtfs/`; several classes add that prefix themselves, so moving it into a value
 * would double it.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

export const Resources = {
  Gtfs: 'gtfs',
  RouteShape: 'routeShape',
  DirectionShape: 'directionShape',
  Graph: 'graphs',
  Datasets: 'datasets',
  Realtime: 'realtime',
  OrganizationGraph: 'gtfs/organizationGraphs',
  FixedRouteForDisplay: 'fixedRouteForDisplay',
  FixedRoute: 'fixedRoutes',
  FixedRouteShape: 'fixedRouteShapes',
  FixedRouteDirectionShape: 'fixedRouteDirectionShapes',
  Stop: 'stops',
  Trip: 'trips',
  VehicleRentalStation: 'vehicleRentalStations',
  GraphBuild: 'graphBuilds',
} as const
export type Resources = EnumValue<typeof Resources>
