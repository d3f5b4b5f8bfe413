/*
 * Describes the HTTP interface of the geography service as data: its operations, the records they
 * exchange, and the parameters and tags. Field records defined first are reused, so a request body
 * and the matching response stay in step. Strings such as 'WayFilterResponse' refer to keys under
 * `schemas`. Allowed values come from the vocabulary module, which GeographyResource uses as well.
 * A star after a field name marks it as required.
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
  describeService,
  empty,
  get,
  list,
  nullable,
  num,
  open,
  optional,
  page,
  patch,
  post,
  securitySchemes,
  standardParameters,
  str,
  tagged,
  uri,
  uuid,
} from '@quillon/service-descriptions/builders'
import { errorRecord } from '@quillon/service-descriptions/common/errorRecord'
import { point, polygon } from '@quillon/service-descriptions/common/geometry'

import {
  GeographyStatus,
  TurnRuleAction,
  TurnRuleValidationResult,
  WayFilterOperation,
  WayOverrideAction,
  WayOverrideValidationResult,
} from './vocabulary'

/**
 * Used twice below, as a closed record for the upload's response and as an open, nullable one
 * inside the routing data.
 */
const publicFile = { url: str(), name: str(), format: str(), size: num() }

/**
 * No field is starred, so a request may send just { avoidTolls: true }. The same fields come back
 * in RoutingDataResponse, so an addition here shows up in both directions.
 */
const routingData = {
  area: 'Polygon',
  leftHandTraffic: bool(),
  avoidAlleys: bool(),
  avoidUTurnPenalty: bool(),
  avoidTolls: bool(),
  ignoreSideOfRoad: bool(),
  uTurnPenalty: choice(['none', 'normal', 'high']),
  vehicleClass: choice(['car', 'bus']),
  maxLeftTurnAngle: num({ nullable }, 'degrees'),
  maxRightTurnAngle: num({ nullable }, 'degrees'),
  changeSetFile: 'NullablePublicFileResponse',
}

/**
 * `value` may be left out or null: { operation: 'exists', key: 'highway' } is a complete filter.
 */
const wayFilter = {
  'operation*': choice(WayFilterOperation),
  'key*': str(),
  value: str({ nullable }, 'all values when absent'),
}

/**
 * Each coordinate holds exactly two numbers, so a position with an altitude does not fit. The
 * geometry record is open, unlike the closed bodies that contain it.
 */
const wayOverride = {
  'osmWayId*': str(),
  'action*': choice(WayOverrideAction),
  'geometry*': open({
    'type*': choice(['LineString']),
    'coordinates*': list(list(num(), { min: 2, max: 2 })),
  }),
}

/**
 * Runs from -180 to 180, not from 0 to 360: a heading of 270 has to be sent as -90.
 */
const bearing = num({ min: -180, max: 180 }, 'degrees from true north')
/**
 * Describes a turn from one way through a node onto another. All the fields are required,
 * including both bearings; OSM ids travel as strings.
 */
const turnRule = {
  'fromOsmWayId*': str(),
  'viaOsmNodeId*': str(),
  'toOsmWayId*': str(),
  'fromBearing*': bearing,
  'toBearing*': bearing,
  'action*': choice(TurnRuleAction),
  'viaLocation*': 'Point',
}

/**
 * Seconds, while JavaScript dates count milliseconds: multiply by 1000 before passing one to new
 * Date().
 */
const timestamps = { 'createdAt*': num('Unix seconds'), 'updatedAt*': num('Unix seconds') }

/**
 * Takes the names of all the standard parameters, so one added there appears in the three rule
 * lists without a change here.
 */
const listed = Object.keys(standardParameters)
/**
 * Offered for way overrides and turn rules, whose responses carry a validationResult; way filters
 * have none and don't take it.
 */
const validity = { isValid: bool('keeps only those that are valid, or only those that are not') }

/**
 * Every read is marked with access for anyone, and no write is, so a new GET needs that mark to
 * match. PATCH bodies for rules reuse the POST record through optional(), which lets a client send
 * only what changes. Listing routing data across geographies has its own path,
 * /geography/routingData in the singular, and takes the ids as one comma-separated value.
 * 'Geographies' is tagged in two groups with the upload between them, so merging them would
 * reorder the operations.
 */
const operations = () => [
  ...tagged('Geographies', [
    get('/geographies', 'LIST-geographies', { access: anyone, 200: list('GeographyResponse') }),
    post('/geographies', 'POST-geography', {
      body: closed({ 'name*': str() }),
      201: 'GeographyResponse',
    }),
  ]),
  ...tagged('Changeset File', [
    post('/geographies/changeSetFile', 'POST-changeset-file', {
      body: as('multipart/form-data', closed({ upload: binary() })),
      201: 'PublicFileResponse',
    }),
  ]),
  ...tagged('Geographies', [
    get('/geographies/{id}', 'GET-geography', { access: anyone, 200: 'GeographyResponse' }),
    patch('/geographies/{id}', 'PATCH-geography', {
      body: closed({ name: str(), status: choice(['ready', 'archived']) }),
      200: empty,
    }),
  ]),
  ...tagged('Routing Data', [
    get('/geographies/{id}/routingData', 'GET-routing-data', {
      access: anyone,
      query: [{ version: str() }],
      200: 'RoutingDataResponse',
    }),
    post('/geographies/{id}/routingData', 'POST-routing-data', {
      body: 'RoutingDataInput',
      201: empty,
    }),
    get('/geography/routingData', 'LIST-routing-data', {
      access: anyone,
      query: [{ 'geographyIds*': commas(list(uuid())), version: str() }],
      200: page('RoutingDataResponse'),
    }),
  ]),
  ...tagged('Way Filters', [
    get('/geographies/{geographyId}/wayFilters', 'LIST-way-filters', {
      access: anyone,
      query: listed,
      200: page('WayFilterResponse'),
    }),
    post('/geographies/{geographyId}/wayFilters', 'POST-way-filter', {
      body: closed(wayFilter),
      201: 'WayFilterResponse',
    }),
    get('/geographies/{geographyId}/wayFilters/{filterId}', 'GET-way-filter', {
      access: anyone,
      200: 'WayFilterResponse',
    }),
    patch('/geographies/{geographyId}/wayFilters/{filterId}', 'PATCH-way-filter', {
      body: closed(optional(wayFilter)),
      200: 'WayFilterResponse',
    }),
    del('/geographies/{geographyId}/wayFilters/{filterId}', 'DELETE-way-filter', { 204: empty }),
  ]),
  ...tagged('Way Overrides', [
    get('/geographies/{geographyId}/wayOverrides', 'LIST-way-overrides', {
      access: anyone,
      query: [...listed, validity],
      200: page('WayOverrideResponse'),
    }),
    post('/geographies/{geographyId}/wayOverrides', 'POST-way-override', {
      body: closed(wayOverride),
      201: 'WayOverrideResponse',
    }),
    get('/geographies/{geographyId}/wayOverrides/{overrideId}', 'GET-way-override', {
      access: anyone,
      200: 'WayOverrideResponse',
    }),
    patch('/geographies/{geographyId}/wayOverrides/{overrideId}', 'PATCH-way-override', {
      body: closed(optional(wayOverride)),
      200: 'WayOverrideResponse',
    }),
    del('/geographies/{geographyId}/wayOverrides/{overrideId}', 'DELETE-way-override', {
      204: empty,
    }),
  ]),
  ...tagged('Turn Rules', [
    get('/geographies/{geographyId}/turnRules', 'LIST-turn-rules', {
      access: anyone,
      query: [...listed, validity],
      200: page('TurnRuleResponse'),
    }),
    post('/geographies/{geographyId}/turnRules', 'POST-turn-rule', {
      body: closed(turnRule),
      201: 'TurnRuleResponse',
    }),
    get('/geographies/{geographyId}/turnRules/{ruleId}', 'GET-turn-rule', {
      access: anyone,
      200: 'TurnRuleResponse',
    }),
    patch('/geographies/{geographyId}/turnRules/{ruleId}', 'PATCH-turn-rule', {
      body: closed(optional(turnRule)),
      200: 'TurnRuleResponse',
    }),
    del('/geographies/{geographyId}/turnRules/{ruleId}', 'DELETE-turn-rule', { 204: empty }),
  ]),
]

/** The service that keeps the road data of vehicle routing. */
export const GeographySpec = describeService({
  info: { version: 'v1', title: 'Tavro Geography API', description: '' },
  operations,
  // The keys are the names that operations and field records refer to, so renaming one means
  // changing each string that mentions it. RoutingDataResponse relaxes the timestamps with
  // optional(), and its url, version and geographyId carry no star either; readers must be ready
  // for their absence. The rule responses, in contrast, always include id and timestamps. In
  // overrides and turn rules validationResult is not required, so a rule may arrive without a
  // verdict.
  schemas: () => ({
    GeographyResponse: closed({
      'id*': str(),
      'name*': str(),
      'status*': choice(GeographyStatus),
      'updatedAt*': num('Unix seconds'),
    }),
    PublicFileResponse: closed(publicFile),
    NullablePublicFileResponse: open(publicFile, { nullable }),
    RoutingDataInput: closed(routingData),
    RoutingDataResponse: closed({
      ...optional(timestamps),
      ...routingData,
      url: uri('the built data'),
      version: str(),
      geographyId: uuid(),
    }),
    WayFilterResponse: closed({ 'id*': uuid(), ...wayFilter, ...timestamps }),
    WayOverrideResponse: closed({
      'id*': uuid(),
      ...wayOverride,
      validationResult: choice(WayOverrideValidationResult),
      ...timestamps,
    }),
    TurnRuleResponse: closed({
      'id*': uuid(),
      ...turnRule,
      validationResult: choice(TurnRuleValidationResult),
      ...timestamps,
    }),
    Error: errorRecord,
    Point: point,
    Polygon: polygon,
  }),
  parameters: standardParameters,
  securitySchemes,
  tags: [
    { name: 'Changeset File' },
    { name: 'Geographies' },
    { name: 'Routing Data' },
    { name: 'Way Filters' },
    { name: 'Way Overrides' },
    { name: 'Turn Rules' },
  ],
})
