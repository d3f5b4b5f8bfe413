/*
 * Tells of bus stops, routes, departures and shared vehicles in the shape of a transit-data
 * service. The data comes from the sandbox's bus lines and rental stations, not from the agency,
 * which lends only its timezone to the departures. Each answer filters this data and renames its
 * fields, and lists come back as one full page.
 */
import { z } from 'zod'

import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { buildLineString, type Position } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'
import type {
  FixedRouteDirectionShape,
  GtfsVehicleRentalStation,
  MinimalGtfsVehicleRentalStation,
} from '@quillon/gtfs-client/records'
import type { FixedRouteShape, GtfsStop } from '@quillon/gtfs-client/schemas'
import { GtfsRouteMode } from '@quillon/gtfs-client/vocabulary/route'

import { answer } from '../core/answer'
import { listOf, number } from '../core/query'
import { toMetres } from '../town'
import { distance } from '../town/plane'
import { findTrip, getBusLines, type BusLine } from '../transit/busLines'
import { getDepartures } from '../transit/departures'
import { rentalStations } from '../transit/rentalStations'

/** All there is, in one page. */
const whole = <Row>(data: Row[]) => ({ total: data.length, limit: data.length, skip: 0, data })

/**
 * Query values arrive as text, so each is first read as a number and then held to its range.
 */
const latitude = number.pipe(z.number().min(-90).max(90))
const longitude = number.pipe(z.number().min(-180).max(180))
const span = number.pipe(z.number().min(0))
const count = number.pipe(z.int().min(0))

/**
 * Positions are longitude first, here as in the rest of the bus data.
 */
const encode = (path: Position[]) => PolylineUtils.encodeLineString(buildLineString(path))

const toRoute = ({ id, shortName, longName, color }: BusLine) => ({
  routeId: id,
  shortName,
  longName,
  color,
  textColor: 'FFFFFF',
})

/** The town's buses and shared vehicles, as the transit-data service tells them. */
export const transit = [
  answer('GET /gtfs/stops/nearest', {
    query: {
      latitude,
      longitude,
      maxDistance: number.default(1000),
      maxResults: count.default(20),
      modes: listOf(z.enum(GtfsRouteMode)).optional(),
      numDeparturesPerStop: count.default(5),
      departuresTimeRange: count.default(24 * 3600),
      language: z.string().optional(),
    },
    reply({ world, agency, query }) {
      // Converted to metres once, so that the distances below can be compared with maxDistance.
      const here = toMetres([query.longitude, query.latitude])
      // Only a list of modes that leaves out BUS empties the result; without a list the comparison
      // is undefined === false, and the buses stay.
      const lines = query.modes?.includes('BUS') === false ? [] : getBusLines()
      // Keyed by id, so a stop that several lines share is listed once.
      const stops = new Map(lines.flatMap(({ stops }) => stops.map((stop) => [stop.id, stop])))
      // Read once, so that all stops count their departures and the time range from the same
      // second.
      const now = world.clock.now()
      // Sorting has to come before the cut, or the nearest stops could be lost, and departures are
      // worked out only for the stops that are left. A departure's time is its service day plus
      // its seconds: 900000 + 36000 = 936000, which is kept at now = 930000 with a range of 7200,
      // as the limit is 937200. The limit on departures per stop applies after that.
      return whole(
        [...stops.values()]
          .map((stop) => ({ stop, away: distance(toMetres(stop.position), here) }))
          .filter(({ away }) => away <= query.maxDistance)
          .toSorted((a, b) => a.away - b.away)
          .slice(0, query.maxResults)
          .map(({ stop: { id, name, position } }): GtfsStop => ({
            id,
            gtfsId: id,
            name,
            longitude: position[0],
            latitude: position[1],
            departures: getDepartures({ id, name, position }, now, agency.organization.timezone)
              .filter(
                ({ serviceDay, realtimeDeparture }) =>
                  serviceDay + realtimeDeparture <= now + query.departuresTimeRange,
              )
              .slice(0, query.numDeparturesPerStop),
          })),
      )
    },
  }),

  answer('GET /gtfs/fixedRouteShapes', {
    reply: () =>
      whole(
        getBusLines().map((line): FixedRouteShape => {
          // Built once, as the answer holds the colours and the id both inside the route and
          // beside it.
          const route = toRoute(line)
          const { routeId, color, textColor } = route
          return { routeId, route, polylines: [encode(line.path)], color, textColor }
        }),
      ),
  }),

  answer('GET /gtfs/fixedRouteDirectionShapes/:tripGtfsId', {
    reply({ params }): FixedRouteDirectionShape {
      // The trip's id leads to a line and a direction; an id that leads to none is not found.
      const trip = findTrip(params.tripGtfsId)
      if (!trip) throw new NotFoundError('other', { metadata: params })
      const { line, isBack } = trip
      // The way back turns both path and stops round, so that they still run the same way.
      // toReversed makes copies; reversing in place would change the line for later requests.
      const [path, stops] = isBack
        ? [line.path.toReversed(), line.stops.toReversed()]
        : [line.path, line.stops]
      // The name is that of the last stop in the direction of travel. With stops A, B and C, the
      // way out is named C with directionId 0, and the way back A with directionId 1. A line
      // therefore needs at least one stop.
      return {
        routeId: line.id,
        route: toRoute(line),
        polylines: [encode(path)],
        stops: stops.map(({ id, name, position: [stopLon, stopLat] }) => ({
          id,
          stopName: name,
          stopLat,
          stopLon,
        })),
        name: stops.at(-1)!.name,
        directionId: isBack ? 1 : 0,
      }
    },
  }),

  answer('GET /gtfs/vehicleRentalStations', {
    query: {
      searchAreaLatitude: latitude,
      searchAreaLongitude: longitude,
      searchAreaLatitudeDelta: span,
      searchAreaLongitudeDelta: span,
    },
    // Each delta is the whole height or width, so a station may lie up to half of it from the
    // centre, edge included: with a delta of 0.5 around 45, latitude 45.25 still counts. All four
    // values are required.
    reply: ({ query }) =>
      whole(
        rentalStations
          .filter(
            (station) =>
              Math.abs(station.latitude - query.searchAreaLatitude) <=
                query.searchAreaLatitudeDelta / 2 &&
              Math.abs(station.longitude - query.searchAreaLongitude) <=
                query.searchAreaLongitudeDelta / 2,
          )
          .map(({ id, name, latitude, longitude, operative }): MinimalGtfsVehicleRentalStation => ({
            id,
            name,
            latitude,
            longitude,
            operative,
          })),
      ),
  }),

  answer('GET /gtfs/vehicleRentalStations/:id', {
    reply({ params }): GtfsVehicleRentalStation {
      // Gives the full record, where the list above picks out five fields.
      const station = rentalStations.find(({ id }) => id === params.id)
      if (!station) throw new NotFoundError('other', { metadata: params })
      return station
    },
  }),
]
