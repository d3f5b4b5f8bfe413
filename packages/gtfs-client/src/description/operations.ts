/*
 * Lists the HTTP operations of the transit-data service as data, which GtfsSpec hands to
 * describeService together with the schemas. An entry gives a path, an operation name, and options
 * for access, parameters, body and answers by status code. A quoted name such as 'Gtfs', or the
 * one in page('GtfsStop'), points at the key of that name in schemas(), so a schema renamed there
 * must be renamed here too. The field groups graph and shownRoutes come from the schemas, which
 * keeps request bodies in step with the records returned.
 */
import {
  anyone,
  as,
  binary,
  bool,
  choice,
  closed,
  commas,
  del,
  empty,
  get,
  int,
  internal,
  list,
  num,
  oneOf,
  open,
  optional,
  page,
  patch,
  post,
  type Sent,
  standardParameters,
  str,
  tagged,
  uuid,
} from '@quillon/service-descriptions/builders'

import { graph, shownRoutes } from './schemas'
import { GtfsRealtimeDatasetType } from '../vocabulary/dataset'

/**
 * Names of the shared list parameters, not their definitions. An operation can refer to them by
 * name because GtfsSpec registers the same standardParameters. Search is registered there
 * separately, which is why LIST-gtfs-datasets names it next to this list. A query array may mix
 * such names with objects that define parameters in place, and LIST-fixed-route-shape picks four
 * names by hand instead of spreading the list.
 */
const listed = Object.keys(standardParameters)

/**
 * Limits on the departures that come with a stop, spread into the list of stops, the nearest stops
 * and the single stop, so that the three stay alike. Neither key has a star, so both may be left
 * out. The range is a length of time in seconds, not a moment: 3600 stands for one hour.
 */
const departures = {
  numDeparturesPerStop: int(),
  departuresTimeRange: int('seconds'),
}

/**
 * The area is given by its middle and its span, not by its edges: latitude 60 with a delta of 0.5
 * describes 59.75 to 60.25. LIST-gtfs differs here, taking minimum and maximum values instead. The
 * star that ends a key marks it as required. The list of rental stations uses the group as it
 * stands, so it can't be asked for without an area, while the list of stops wraps it in
 * optional(), so there the keys may be left out.
 */
const searchArea = {
  'searchAreaLatitude*': num('the middle of the area'),
  'searchAreaLatitudeDelta*': num('the span of the area'),
  'searchAreaLongitude*': num(),
  'searchAreaLongitudeDelta*': num(),
}

/**
 * One shape for two answers of the test build, status 200 and status 500. A caller can therefore
 * read the message, the build output and the exit code in the same way for both, and a field added
 * here appears in both. None of the fields is required, so a reader has to cope with their
 * absence.
 */
const testBuild = closed({
  message: str(),
  buildOutput: str(),
  exitCode: int(),
  duration: num(),
})

/** The proxies tell a failure in the form of whoever they pass the request on to. */
const foreignError: Sent = {
  sent: { description: 'Error', content: { 'application/json': { schema: open() } } },
}

/**
 * Calls to tagged() group the entries, and the reads of stops, trips and rental stations name tags
 * of their own. OpenAPI matches a concrete path such as /gtfs/stops before a templated one such as
 * /gtfs/{id}, so their order here doesn't matter. Creating a graph takes the graph fields as they
 * are, while patching wraps them in optional(), so a patch may hold isArchived alone. Dataset
 * bodies are a oneOf of four schemas, for creating and for patching, so a fifth type of dataset
 * must be added to both. The two proxy reads replace the usual failure with foreignError.
 */
export const operations = () => [
  ...tagged('Gtfs', [
    get('/gtfs/{id}', 'GET-gtfs', { internal, 200: 'Gtfs' }),
    del('/gtfs/{id}', 'DELETE-gtfs', { internal, 204: empty }),
    post('/gtfs', 'POST-gtfs', {
      internal,
      body: as('multipart/form-data', open({ gtfs: binary() })),
      200: 'Gtfs',
    }),
    get('/gtfs', 'LIST-gtfs', {
      internal,
      query: [
        ...listed,
        { maxLongitude: num(), minLongitude: num(), maxLatitude: num(), minLatitude: num() },
      ],
      200: page('Gtfs'),
    }),
    get('/gtfs/generate/organization/{id}', 'GET-generate-gtfs', {
      internal,
      access: [],
      query: [
        {
          keepOnlyServiceIds: list(str()),
          removeServiceIds: list(str()),
          meanDurationOffsetOverride: num(),
          meanDurationFactorOverride: num(),
          safeDurationOffsetOverride: num(),
          safeDurationFactorOverride: num(),
        },
      ],
      200: str(),
    }),

    get('/gtfs/stops', 'LIST-gtfs-stops', {
      tags: ['Stops'],
      query: [
        { ...optional(searchArea), ...departures, language: str(), fields: commas(list(str())) },
      ],
      200: page('GtfsStop'),
    }),
    get('/gtfs/stops/nearest', 'LIST-gtfs-stops-nearest', {
      tags: ['Stops'],
      query: [
        {
          'latitude*': num(),
          'longitude*': num(),
          maxDistance: num('metres'),
          maxResults: int(),
          modes: commas(list('GtfsRouteMode')),
          ...departures,
          language: str(),
        },
      ],
      200: page('GtfsStop'),
    }),
    get('/gtfs/stops/{id}', 'GET-gtfs-stop', {
      tags: ['Stops'],
      path: { id: str('the "id" or the "gtfsId" of the stop') },
      query: [{ ...departures, patternId: str(), language: str() }],
      200: 'GtfsStop',
    }),
    get('/gtfs/trips/{id}', 'GET-gtfs-trip', {
      tags: ['Trips'],
      path: { id: str('the "id" or the "gtfsId" of the trip') },
      query: [{ patternId: str(), language: str() }],
      200: 'GtfsTrip',
    }),
    get('/gtfs/vehicleRentalStations', 'LIST-gtfs-vehicle-rental-stations', {
      tags: ['Vehicle Rental Stations'],
      query: [searchArea],
      200: page('MinimalGtfsVehicleRentalStation'),
    }),
    get('/gtfs/vehicleRentalStations/{id}', 'GET-gtfs-vehicle-rental-station', {
      tags: ['Vehicle Rental Stations'],
      path: { id: str() },
      200: 'GtfsVehicleRentalStation',
    }),
  ]),

  ...tagged('Fixed Route', [
    get('/gtfs/fixedRouteShapes', 'LIST-fixed-route-shape', {
      internal,
      query: ['Limit', 'Skip', 'OrderBy', 'OrderDirection'],
      200: page('FixedRouteShape'),
    }),
    get('/gtfs/fixedRouteDirectionShapes/{tripGtfsId}', 'GET-fixed-route-direction-shape', {
      internal,
      path: { tripGtfsId: str() },
      200: 'FixedRouteDirectionShape',
    }),
  ]),

  ...tagged('Gtfs', [
    get('/gtfs/realtime/vehiclePositions', 'GET-gtfs-realtime-vehicle-positions', {
      query: [{ tripId: str(), datasetId: str() }],
      200: list('RealtimeVehiclePosition'),
    }),
    get('/gtfs/realtime/tripUpdates', 'GET-gtfs-realtime-trip-updates', {
      internal,
      query: [{ tripId: str(), stopId: str() }],
      200: list('RealtimeTripUpdate'),
    }),
    get('/gtfs/realtime/serviceAlerts', 'GET-gtfs-realtime-service-alerts', {
      internal,
      query: [{ tripId: str(), stopId: str(), routeId: str() }],
      200: list('RealtimeServiceAlert'),
    }),
  ]),
  ...tagged('Gtfs realtime', [
    get('/realtime-proxy/{type}/{realtimeDatasetKey}', 'GET-gtfs-realtime-proxy', {
      access: anyone,
      path: { type: choice(GtfsRealtimeDatasetType), realtimeDatasetKey: str() },
      200: as('application/octet-stream', binary('GTFS Realtime data as it came')),
      failure: foreignError,
    }),
  ]),
  ...tagged('Gtfs vehicle rental', [
    get('/vehicle-rental-proxy/{vehicleRentalDatasetKey}', 'GET-gtfs-vehicle-rental-proxy', {
      access: anyone,
      path: { vehicleRentalDatasetKey: str() },
      200: open({}, 'GBFS data'),
      failure: foreignError,
    }),
  ]),

  ...tagged('Gtfs', [
    get('/gtfs/datasets/{id}', 'GET-gtfs-datasets', { internal, 200: 'GtfsDataset' }),
    patch('/gtfs/datasets/{id}', 'PATCH-gtfs-datasets', {
      internal,
      body: oneOf(
        'GtfsScheduleDatasetPatch',
        'GtfsRealtimeDatasetPatch',
        'GtfsFlexDatasetPatch',
        'GtfsVehicleRentalDatasetPatch',
      ),
      200: 'GtfsDataset',
    }),
    post('/gtfs/datasets', 'POST-gtfs-datasets', {
      internal,
      body: oneOf(
        'GtfsScheduleDatasetRequest',
        'GtfsRealtimeDatasetRequest',
        'GtfsFlexDatasetRequest',
        'GtfsVehicleRentalDatasetRequest',
      ),
      201: 'GtfsDataset',
    }),
    get('/gtfs/datasets', 'LIST-gtfs-datasets', {
      internal,
      query: ['Search', ...listed, { isArchived: bool() }],
      200: page('GtfsDataset'),
    }),

    post('/gtfs/graphs', 'POST-gtfs-graphs', { internal, body: closed(graph), 201: 'GtfsGraph' }),
    get('/gtfs/graphs', 'LIST-gtfs-graphs', {
      internal,
      query: [
        ...listed,
        {
          status: choice(['enabled', 'disabled', 'failed']),
          key: str(),
          organizationId: uuid(),
          isArchived: bool(),
        },
      ],
      200: page('GtfsGraph'),
    }),
    get('/gtfs/graphs/{id}', 'GET-gtfs-graphs', { internal, 200: 'GtfsGraph' }),
    patch('/gtfs/graphs/{id}', 'PATCH-gtfs-graphs', {
      internal,
      body: closed(optional(graph)),
      200: 'GtfsGraph',
    }),
    get('/gtfs/graphs/{id}/services', 'GET-gtfs-graphs-services', {
      summary: "The services of the graph's flex datasets",
      internal,
      200: closed({ serviceIds: list(str()) }),
    }),
    get('/gtfs/graphs/{graphId}/server-info', 'GET-gtfs-graphs-server-info', {
      200: 'OpenTripPlannerServerInfo',
    }),
    get('/gtfs/graphs/{graphId}/builds', 'LIST-gtfs-graphs-builds', {
      query: [{ limit: int(), skip: int() }],
      200: 'GraphBuildListResponse',
    }),
    post('/gtfs/graphs/{graphId}/builds', 'POST-gtfs-graphs-builds', {
      body: 'GraphBuildPostBody',
      201: 'GraphBuild',
    }),
    get('/gtfs/graphs/{graphId}/builds/{buildId}', 'GET-gtfs-graphs-builds', { 200: 'GraphBuild' }),
    post('/gtfs/graphs/{graphId}/test-build', 'POST-gtfs-graphs-test-build', {
      summary: 'Builds the graph at once and keeps no record of it',
      body: 'GraphBuildPostBody',
      200: testBuild,
      500: testBuild,
    }),
    get('/gtfs/organizationGraphs', 'LIST-organization-graphs', {
      internal,
      query: [...listed, { key: str() }],
      200: page('OrganizationGraph'),
    }),
    post('/gtfs/organizationGraphs', 'POST-organization-graphs', {
      internal,
      body: 'OrganizationGraphPostBody',
      201: 'OrganizationGraph',
    }),
    get('/gtfs/organizationGraphs/{id}', 'GET-organization-graphs', {
      internal,
      200: 'OrganizationGraph',
    }),
    patch('/gtfs/organizationGraphs/{id}', 'PATCH-organization-graphs', {
      internal,
      body: 'OrganizationGraphPatchBody',
      200: 'OrganizationGraph',
    }),
    del('/gtfs/organizationGraphs/{id}', 'DELETE-organization-graphs', { internal, 204: empty }),

    get('/gtfs/fixedRoutes', 'LIST-fixed-routes', { internal, 200: list('FixedRoute') }),
    get('/gtfs/fixedRouteForDisplay', 'GET-fixed-route-for-display', {
      internal,
      200: 'FixedRouteForDisplay',
    }),
    post('/gtfs/fixedRouteForDisplay', 'POST-fixed-route-for-display', {
      internal,
      body: 'FixedRouteForDisplayPostBody',
      201: 'FixedRouteForDisplay',
    }),
    patch('/gtfs/fixedRouteForDisplay/{id}', 'PATCH-fixed-route-for-display', {
      internal,
      body: closed(optional(shownRoutes)),
      200: 'FixedRouteForDisplay',
    }),
    get('/multimodal/distribution/{distributionId}/routeShape', 'LIST-route-shape', {
      internal,
      200: page('RouteShapeWithStopsAndPolylines'),
    }),
    get('/multimodal/distribution/{distributionId}/directionShape', 'LIST-direction-shape', {
      internal,
      query: [{ routeId: str(), directionId: 'GtfsDirectionType' }],
      200: page('DirectionShape'),
    }),
  ]),
]
