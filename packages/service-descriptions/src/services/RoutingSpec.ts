/*
 * Describes four POST operations on points, sharing one set of named schemas. Route and table take
 * `RoutePoint`, a location with an optional bearing, while the two validations take bare `Point`
 * values. A route has one leg per consecutive pair, so 4 points give 3 legs; a table of 2 sources
 * and 3 destinations holds 6. The batch validation answers with one boolean per list, so 3 lists
 * give 3 booleans, not one per point. Each request may name a `VehicleClass`, and null counts as
 * none given.
 */
import { describeService, securitySchemes } from '../builders/document'
import { anyone, post, tagged } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import { bool, choice, closed, list, nullable, num, open } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'
import { lineString, point } from '../common/geometry'

/**
 * Shared by the bodies of route and table; the validations do not take it. The field has three
 * cases, not two: true, false and absent. Sending false is therefore not the same as leaving it
 * out, and a default of false here would hide the geography's setting.
 */
const ignoreSideOfRoad = bool(
  "the vehicle may arrive on either side; when absent, the geography's setting applies",
)

/** Routes, tables of travel times, and whether a point can be reached by road. */
export const RoutingSpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Routing API',
    description: 'Routes, travel times and distances on the road.',
  },
  operations: tagged('Routing', [
    post('/routing/route', 'POST-route', {
      access: anyone,
      body: closed({
        vehicleClass: 'VehicleClass',
        'points*': list('RoutePoint', 'in the order in which the route passes them'),
        includePolyline: bool('unless false, the answer holds the line of the route'),
        ignoreSideOfRoad,
      }),
      200: open({
        polyline: 'LineString',
        'legs*': list('RouteLeg', 'distance and duration between each pair of consecutive points'),
        'distance*': num('metres, whole route'),
        'duration*': num('seconds, whole route'),
      }),
    }),
    post('/routing/table', 'POST-table', {
      summary: 'A matrix of legs between the sources and the destinations',
      access: anyone,
      body: closed({
        vehicleClass: 'VehicleClass',
        'sources*': list('RoutePoint'),
        'destinations*': list('RoutePoint'),
        ignoreSideOfRoad,
      }),
      200: list('RouteLegArray'),
    }),
    post('/routing/validate-coordinates', 'POST-coordinate-validation', {
      body: closed({ vehicleClass: 'VehicleClass', 'points*': 'PointArray' }),
      200: bool(),
    }),
    post('/routing/validate-coordinates/batch', 'POST-batch-coordinate-validation', {
      summary: 'One answer per list of points',
      body: closed({ vehicleClass: 'VehicleClass', 'points*': list('PointArray') }),
      200: list(bool()),
    }),
  ]),
  schemas: {
    VehicleClass: choice(
      ['car', 'bus', null],
      { nullable },
      'the vehicle class to route for; `car` when none is given',
    ),
    Point: point,
    PointArray: list('Point'),
    RouteLeg: closed({ distance: num('metres'), duration: num('seconds') }),
    RouteLegArray: list('RouteLeg'),
    RoutePoint: closed({
      'location*': 'Point',
      bearing: num({ nullable }, 'the direction of approach'),
    }),
    LineString: lineString,
    Error: errorRecord,
  },
  parameters: standardParameters,
  securitySchemes,
  tags: [{ name: 'Routing' }],
})
