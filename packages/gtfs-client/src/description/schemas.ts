/*
 * Describes the records that the transit-data service takes and returns, keyed by the names that
 * the operations refer to. Field groups come first as plain objects, and schemas() spreads them
 * into full records, so one group can serve a stored record, a request body and a patch. A star at
 * the end of a key marks the field as required, and optional() lifts that for a whole group. A
 * quoted name in place of a type refers to another key of schemas(). The TypeScript record types
 * are written separately, so a field changed here has to be changed there as well.
 */
import {
  anyOf,
  bool,
  choice,
  closed,
  type Fields,
  int,
  list,
  nullable,
  num,
  open,
  optional,
  page,
  ref,
  str,
  uuid,
} from '@quillon/service-descriptions/builders'
import { errorRecord } from '@quillon/service-descriptions/common/errorRecord'
import { polygon } from '@quillon/service-descriptions/common/geometry'

import {
  GtfsAlertCause,
  GtfsAlertEffect,
  GtfsAlertSeverity,
  IRealtimeServiceAlertEntityType,
} from '../vocabulary/alert'
import { BackwardsDelayPropagationType, GtfsRealtimeDatasetType } from '../vocabulary/dataset'
import { GraphBuildStatus, GraphStatus, GraphType } from '../vocabulary/graph'
import { IRealtimeState, OccupancyStatus } from '../vocabulary/realtime'
import { GtfsRouteMode } from '../vocabulary/route'
import { VehicleRentalFormFactor, VehicleRentalPropulsionType } from '../vocabulary/vehicleRental'

/**
 * Goes into records the service stores itself. Stops, trips, alerts and rental stations declare
 * their id as a plain string instead, so don't spread this group into those.
 */
const id = { 'id*': uuid() }
/**
 * Seconds, whereas a JavaScript Date counts milliseconds: multiply by 1000 before making one.
 * GtfsDataset wraps this group and id in optional(), so a dataset may come without them.
 */
const timestamps = { 'createdAt*': num('Unix seconds'), 'updatedAt*': num('Unix seconds') }

/**
 * The stops within a trip have just these fields, while GtfsStop adds the name and departures to
 * them. A stop has two ids, and GET-gtfs-stop accepts either in its path.
 */
const minimalStop = {
  'id*': str(),
  'gtfsId*': str('the id in the feed'),
  'latitude*': num(),
  'longitude*': num(),
}

/**
 * What the list of stations returns for a station; the read of a single station adds rental links,
 * network, vehicles and spaces. A field added here shows up in both answers.
 */
const minimalStation = {
  'id*': str(),
  'name*': str(),
  'latitude*': num(),
  'longitude*': num(),
  'operative*': bool(),
}

/**
 * Apart from the id, a route may lack these fields, so a reader needs a fallback for names and
 * colours. The group serves both the fixed-route shapes and, through routeShape, the shapes of a
 * distribution.
 */
const route = {
  'routeId*': str(),
  routeShortName: str(),
  routeLongName: str(),
  routeColor: str(),
  routeTextColor: str(),
}

/**
 * Unlike the route group above, this one requires its fields and uses other names: gtfsId for
 * routeId and color for routeColor. The two groups can't be swapped for each other.
 */
const fixedRoute = {
  'gtfsId*': str(),
  'agency*': str(),
  'name*': str(),
  'color*': str(),
  'textColor*': str(),
  'mode*': 'GtfsRouteMode',
}

/**
 * Lines and stops travel together in the records that spread this group. FixedRouteShape has lines
 * but no stops, and so declares its polylines itself.
 */
const shape = { 'polylines*': list(str()), 'stops*': list('ShapeStop') }
/**
 * Kept apart from shape so that RouteShapeCore can describe a route without its lines.
 * DirectionShape nests that core, and so holds the lines of its own direction without repeating
 * those of the whole route.
 */
const routeShape = { ...id, ...timestamps, 'distributionId*': uuid(), ...route }

/**
 * Used three times: as the body that creates a graph, through optional() as the body that patches
 * one, and with id and timestamps as the GtfsGraph returned. A starred field added here therefore
 * becomes compulsory on creation too. Datasets are sent as ids; the returned graph may also hold
 * the datasets themselves.
 */
export const graph = {
  'name*': str(),
  'key*': str(),
  'type*': choice(GraphType),
  endpoint: str(),
  status: choice(GraphStatus),
  routerConfig: open(),
  otpConfig: open(),
  'datasetIds*': list(uuid()),
  'boundary*': 'Boundary',
  'timezone*': str(),
  isArchived: bool(),
}

/**
 * Two independent lists of route ids, both required on creation. Through optional() a patch may
 * carry one list alone. The returned record adds the organization, which isn't part of either
 * body.
 */
export const shownRoutes = { 'riderRouteIds*': list(str()), 'adminRouteIds*': list(str()) }

/** The settings of each type of dataset. */
const settings = {
  schedule: { 'url*': str() },
  realtime: {
    'url*': str(),
    'type*': choice(GtfsRealtimeDatasetType),
    frequencySec: num(),
    backwardsDelayPropagationType: choice(BackwardsDelayPropagationType),
    parentDatasetId: uuid(),
  },
  flex: { 'organizationId*': uuid(), 'serviceIds*': list(uuid()), config: open() },
  vehicleRental: { 'url*': str() },
} satisfies Record<string, Fields>

/**
 * The union of the four keys of settings. It stays this narrow because settings is checked with
 * satisfies; an annotation of Record<string, Fields> would widen it to string, and a misspelt type
 * would then compile. A new key extends this union by itself, but the named schemas below, the
 * type choice in GtfsDataset and the oneOf lists of the operations are written out by hand.
 */
type DatasetType = keyof typeof settings

/**
 * Builds the body that creates one type of dataset, with the settings under a key named after the
 * type. For 'flex' the result requires name, key, type and flex; type accepts just 'flex', and
 * flex holds organizationId, serviceIds and an optional config. The required type tells the four
 * bodies apart even where the settings are equal, as with schedule and vehicleRental, which both
 * hold a url.
 */
const datasetRequest = (type: DatasetType) =>
  closed({
    'name*': str(),
    'key*': str(),
    'type*': choice([type]),
    [`${type}*`]: closed(settings[type]),
  })

/**
 * The counterpart for changes, with no starred key, and with optional() applied inside the
 * settings as well. For 'realtime' a patch may hold { realtime: { frequencySec: 30 } } without
 * repeating the url that creation requires. Archiving is possible here but isn't part of the body
 * that creates a dataset.
 */
const datasetPatch = (type: DatasetType) =>
  closed({
    name: str(),
    key: str(),
    type: choice([type]),
    [type]: closed(optional(settings[type])),
    isArchived: bool(),
  })

/**
 * References go by name, so a record may point at one further down, as GtfsTrip does with
 * GtfsAlert. A nullable reference needs ref(), since a bare name has no place for options. The
 * severity lists null among its values as well, because an enum admits just what it lists.
 * GtfsRouteMode leaves out TRAIN even if the vocabulary has it. Times in RealtimeTripUpdate are
 * offsets from serviceDay: 30600 is 8.5 hours after its start, and 90000 is 25 hours, past
 * midnight, so the Unix moment is serviceDay plus the offset.
 */
export const schemas = () => ({
  GtfsAlertCause: choice(GtfsAlertCause),
  GtfsAlertEffect: choice(GtfsAlertEffect),
  GtfsAlertSeverity: choice([...Object.values(GtfsAlertSeverity), null], { nullable }),
  GtfsDirectionType: { ...int(), enum: [-1, 0, 1] },
  GtfsRouteMode: choice(Object.values(GtfsRouteMode).filter((mode) => mode !== 'TRAIN')),
  VehicleRentalFormFactor: choice(VehicleRentalFormFactor),
  VehicleRentalPropulsionType: choice(VehicleRentalPropulsionType),

  GtfsMinimalStop: closed(minimalStop),
  GtfsStop: closed({
    ...minimalStop,
    code: str(),
    'name*': str(),
    description: str(),
    stationName: str(),
    'departures*': list('RealtimeTripUpdate'),
  }),
  GtfsTrip: closed({
    'id*': str(),
    'gtfsId*': str(),
    patternId: str(),
    headsign: str({ nullable }),
    shortName: str(),
    directionId: str({ nullable }),
    arrivalStoptime: 'RealtimeTripUpdate',
    departureStoptime: 'RealtimeTripUpdate',
    routeLongName: str(),
    routeShortName: str(),
    routeColor: str(),
    routeTextColor: str(),
    routeMode: 'GtfsRouteMode',
    polyline: str(),
    'stops*': list('GtfsMinimalStop'),
    'alerts*': list('GtfsAlert'),
    'departures*': list('RealtimeTripUpdate', 'one for each stop'),
  }),
  GtfsAlert: closed({
    'id*': str(),
    cause: 'GtfsAlertCause',
    effect: 'GtfsAlertEffect',
    severity: 'GtfsAlertSeverity',
    title: str(),
    'description*': str(),
    detailsUrl: str(),
    startTs: num('Unix seconds'),
    endTs: num('Unix seconds'),
  }),
  RealtimeTripUpdate: closed(
    {
      'tripId*': str(),
      'routeId*': str(),
      'stopId*': str(),
      'stopName*': str(),
      'directionId*': str({ nullable }),
      routeShortName: str(),
      routeLongName: str(),
      routeColor: str(),
      routeTextColor: str(),
      routeSortOrder: num(),
      routeMode: 'GtfsRouteMode',
      'hasAlert*': bool(),
      'alerts*': list('RealtimeServiceAlert'),
      'isRealtime*': bool('whether the realtime times count'),
      'delay*': num('seconds, positive when late'),
      'scheduledDeparture*': num(),
      'realtimeDeparture*': num(),
      'scheduledArrival*': num(),
      'realtimeArrival*': num(),
      'headsign*': str({ nullable }),
      'serviceDay*': num('Unix seconds'),
      'stopPosition*': num(),
      'realtimeState*': choice(IRealtimeState),
    },
    'times count the seconds since the start of the service day',
  ),
  RealtimeServiceAlert: closed({
    'id*': str(),
    'alertCause*': ref('GtfsAlertCause', { nullable }),
    'alertDescriptionText*': str(),
    'alertEffect*': ref('GtfsAlertEffect', { nullable }),
    'alertHeaderText*': str({ nullable }),
    'alertSeverityLevel*': 'GtfsAlertSeverity',
    'alertUrl*': str({ nullable }),
    'effectiveEndDate*': num({ nullable }, 'Unix seconds'),
    'effectiveStartDate*': num({ nullable }, 'Unix seconds'),
    'entities*': closed({
      'entityType*': choice(IRealtimeServiceAlertEntityType),
      'entityItems*': list(
        anyOf(
          closed({ 'stopId*': str(), 'stopName*': str(), 'stopCode*': str({ nullable }) }),
          closed({
            'routeId*': str(),
            'longName*': str({ nullable }),
            'shortName*': str({ nullable }),
          }),
          closed({
            'tripId*': str(),
            'tripHeadsign*': str({ nullable }),
            'routeShortName*': str({ nullable }),
          }),
        ),
      ),
    }),
  }),
  RealtimeVehiclePosition: closed({
    'vehicle*': closed({
      'id*': str(),
      'label*': str({ nullable }),
      'licensePlate*': str({ nullable }),
    }),
    'tripId*': str(),
    'routeId*': str(),
    'directionId*': str(),
    'position*': closed({
      'latitude*': num(),
      'longitude*': num(),
      'bearing*': num({ nullable }),
      'speed*': num({ nullable }),
    }),
    'lastUpdated*': num('Unix seconds'),
    'occupancyStatus*': choice(OccupancyStatus),
  }),
  FixedRouteShape: closed({
    'routeId*': str(),
    'route*': 'FixedRouteShapeCore',
    'polylines*': list(str()),
    color: str(),
    textColor: str(),
  }),
  FixedRouteShapeCore: closed(route),
  FixedRouteDirectionShape: closed({
    'routeId*': str(),
    'route*': 'FixedRouteShapeCore',
    ...shape,
    name: str(),
    directionId: 'GtfsDirectionType',
  }),
  ShapeStop: closed({ 'id*': str(), 'stopLat*': num(), 'stopLon*': num(), stopName: str() }),
  MinimalGtfsVehicleRentalStation: closed(minimalStation),
  GtfsVehicleRentalStation: closed({
    ...minimalStation,
    rentalUris: 'VehicleRentalUris',
    rentalNetwork: closed({ 'url*': str({ nullable }) }),
    availableVehicles: closed({ 'byType*': list('VehicleRentalAvailability') }),
    availableSpaces: closed({ 'byType*': list('VehicleRentalAvailability') }),
  }),
  VehicleRentalType: closed({
    'formFactor*': 'VehicleRentalFormFactor',
    'propulsionType*': 'VehicleRentalPropulsionType',
  }),
  VehicleRentalAvailability: closed({ 'count*': num(), 'vehicleType*': 'VehicleRentalType' }),
  VehicleRentalUris: closed({
    'ios*': str({ nullable }),
    'android*': str({ nullable }),
    'web*': str({ nullable }),
  }),

  Gtfs: closed({
    ...id,
    ...timestamps,
    'name*': str(),
    'boundary*': 'Boundary',
    'routes*': list(
      closed({ 'routeId*': str(), 'routeName*': str(), 'agencyName*': str(), 'agencyId*': str() }),
    ),
    'file*': closed({ 'url*': str(), 'name*': str(), 'size*': num(), 'format*': str() }),
  }),
  Boundary: polygon,

  GtfsDataset: open({
    ...optional({ ...id, ...timestamps }),
    'name*': str(),
    'type*': choice(['flex', 'realtime', 'schedule', 'vehicleRental']),
    isArchived: bool(),
    flex: 'GtfsFlexDataset',
    realtime: 'GtfsRealtimeDataset',
    schedule: 'GtfsScheduleDataset',
    vehicleRental: 'GtfsVehicleRentalDataset',
  }),
  GtfsScheduleDataset: closed(settings.schedule),
  GtfsRealtimeDataset: closed(settings.realtime),
  GtfsFlexDataset: closed(settings.flex),
  GtfsVehicleRentalDataset: closed(settings.vehicleRental),
  GtfsScheduleDatasetRequest: datasetRequest('schedule'),
  GtfsRealtimeDatasetRequest: datasetRequest('realtime'),
  GtfsFlexDatasetRequest: datasetRequest('flex'),
  GtfsVehicleRentalDatasetRequest: datasetRequest('vehicleRental'),
  GtfsScheduleDatasetPatch: datasetPatch('schedule'),
  GtfsRealtimeDatasetPatch: datasetPatch('realtime'),
  GtfsFlexDatasetPatch: datasetPatch('flex'),
  GtfsVehicleRentalDatasetPatch: datasetPatch('vehicleRental'),

  GtfsGraph: closed({ ...id, ...timestamps, ...graph, datasets: list('GtfsDataset') }),
  OpenTripPlannerServerInfo: closed({
    'version*': str(),
    'buildTime*': str(),
    'gitBranch*': str(),
    'gitCommit*': str(),
    'gitCommitTime*': str(),
    'otpConfigVersion*': str(),
    'buildConfigVersion*': str(),
    'routerConfigVersion*': str(),
    'otpSerializationVersionId*': str(),
    'internalTransitModelTimeZone*': str(),
  }),
  GraphBuild: closed({
    ...id,
    ...timestamps,
    'graphId*': uuid(),
    buildHash: str({ nullable }),
    'status*': choice(GraphBuildStatus),
    exitCode: num({ nullable }),
    buildPath: str({ nullable }),
    logFilePath: str({ nullable }),
    logFileGeneration: str({ nullable }),
    errorMessage: str({ nullable }),
    startedAtTs: num({ nullable }),
    completedAtTs: num({ nullable }),
    otpVersion: str({ nullable }),
  }),
  GraphBuildListResponse: page('GraphBuild'),
  GraphBuildPostBody: closed({ 'graphId*': uuid() }),
  OrganizationGraph: closed({
    ...id,
    ...timestamps,
    'organizationId*': uuid(),
    'graphId*': uuid(),
  }),
  OrganizationGraphPostBody: closed({ 'organizationId*': uuid(), 'graphId*': uuid() }),
  OrganizationGraphPatchBody: closed({ graphId: uuid() }),

  FixedRoute: closed(fixedRoute),
  FixedRouteWithAlerts: closed({ ...fixedRoute, 'alerts*': list('GtfsAlert') }),
  FixedRouteForDisplay: closed({
    ...id,
    ...timestamps,
    'organizationId*': uuid(),
    ...shownRoutes,
  }),
  FixedRouteForDisplayPostBody: closed(shownRoutes),

  RouteShapeCore: closed(routeShape),
  RouteShapeWithStopsAndPolylines: closed({ ...routeShape, ...shape }),
  DirectionShape: closed({
    ...id,
    'distributionId*': uuid(),
    'routeId*': str(),
    'directionId*': 'GtfsDirectionType',
    'route*': 'RouteShapeCore',
    ...shape,
  }),

  Error: errorRecord,
})
