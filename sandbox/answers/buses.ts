import { z } from 'zod'

import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { buildLineString, type Position } from '@quillon/geometry/geoJson'
import { PolylineUtils } from '@quillon/geometry/PolylineUtils'
import type { FixedRouteDirectionShape } from '@quillon/gtfs-client/records'
import type {
  FixedRouteShape,
  GtfsStop,
  GtfsTrip,
  RealtimeServiceAlert,
  RealtimeTripUpdate,
  RealtimeVehiclePosition,
} from '@quillon/gtfs-client/schemas'
import { GtfsRouteMode } from '@quillon/gtfs-client/vocabulary/route'

import { answer } from '../core/answer'
import { wholeList } from '../core/list'
import { latitude, listOf, longitude, number } from '../core/query'
import type { Agency, World } from '../core/World'
import { toMetres } from '../town'
import { distance } from '../town/plane'
import { alertsAbout } from '../transit/alerts'
import type { BusLine, BusStop, BusWay } from '../transit/busLines'
import { getDepartures, getStopTimes, type Feed } from '../transit/departures'
import { findBus, linesFor, timetableAt, tripsFor, type Trip } from '../transit/trips'

const count = number.pipe(z.int().min(0))

const encode = (path: Position[]) => PolylineUtils.encodeLineString(buildLineString(path))

const departures = {
  numDeparturesPerStop: count.default(5),
  departuresTimeRange: count.default(24 * 3600),
  language: z.string().optional(),
}
type Departures = { numDeparturesPerStop: number; departuresTimeRange: number; patternId?: string }

const feedOf = ({ world, agency }: { world: World; agency: Agency }): Feed => ({
  ...timetableAt(world.clock.now(), agency.organization.timezone),
  trips: tripsFor(agency).map((trip) => ({ ...trip, ...agency.busRun })),
  alerts: agency.busAlerts,
})

const toPlace = ({ id, position: [longitude, latitude] }: BusStop) => ({
  id,
  gtfsId: id,
  latitude,
  longitude,
})

const toStop = (stop: BusStop, feed: Feed, asked: Departures): GtfsStop => ({
  ...toPlace(stop),
  name: stop.name,
  departures: getDepartures(stop.id, feed, {
    patternId: asked.patternId,
    count: asked.numDeparturesPerStop,
    withinSeconds: asked.departuresTimeRange,
  }),
})

const getStops = (agency: Agency) => [
  ...new Map(
    linesFor(agency).flatMap(({ patterns: [{ stops }] }) => stops.map((stop) => [stop.id, stop])),
  ).values(),
]

function findTrip(id: string, trips: readonly Trip[]) {
  const trip = trips.find((each) => each.id === id)
  if (!trip) throw new NotFoundError('other', { metadata: { id } })
  return trip
}

const toRoute = ({ id, shortName, longName, color, textColor }: BusLine | BusWay) => ({
  routeId: id,
  shortName,
  longName,
  color,
  textColor,
})

/** The town's buses, as the transit-data service tells them. */
export const buses = [
  answer('GET /gtfs/stops/nearest', {
    query: {
      latitude,
      longitude,
      maxDistance: number.default(1000),
      maxResults: count.default(20),
      modes: listOf(z.enum(GtfsRouteMode)).optional(),
      ...departures,
    },
    reply({ query, ...asked }) {
      const here = toMetres([query.longitude, query.latitude])
      const stops = query.modes?.includes('BUS') === false ? [] : getStops(asked.agency)
      return wholeList(
        stops
          .map((stop) => ({ stop, away: distance(toMetres(stop.position), here) }))
          .filter(({ away }) => away <= query.maxDistance)
          .toSorted((a, b) => a.away - b.away)
          .slice(0, query.maxResults)
          .map(({ stop }) => toStop(stop, feedOf(asked), query)),
      )
    },
  }),

  answer('GET /gtfs/stops/:id', {
    query: { patternId: z.string().optional(), ...departures },
    reply({ params, query, ...asked }): GtfsStop {
      const stop = getStops(asked.agency).find(({ id }) => id === params.id)
      if (!stop) throw new NotFoundError('stop', { metadata: params })
      return toStop(stop, feedOf(asked), query)
    },
  }),

  answer('GET /gtfs/trips/:id', {
    query: { patternId: z.string().optional(), language: z.string().optional() },
    reply({ params, ...asked }): GtfsTrip {
      const feed = feedOf(asked)
      const trip = findTrip(params.id, feed.trips)
      const { line, pattern } = trip
      return {
        id: trip.id,
        gtfsId: trip.id,
        patternId: pattern.id,
        headsign: pattern.stops.at(-1)!.name,
        directionId: String(pattern.direction),
        routeShortName: line.shortName,
        routeLongName: line.longName,
        routeColor: line.color,
        routeTextColor: line.textColor,
        routeMode: line.mode ?? 'BUS',
        polyline: encode(pattern.path),
        stops: pattern.stops.map(toPlace),
        alerts: [],
        departures: getStopTimes(trip, feed),
      }
    },
  }),

  answer('GET /gtfs/realtime/vehiclePositions', {
    query: { tripId: z.string().optional(), datasetId: z.string().optional() },
    reply({ query, ...asked }): RealtimeVehiclePosition[] {
      const feed = feedOf(asked)
      return feed.trips
        .filter(({ id }) => id === (query.tripId ?? id))
        .flatMap((trip) => findBus(trip, feed) ?? [])
    },
  }),

  answer('GET /gtfs/realtime/tripUpdates', {
    query: { tripId: z.string().optional(), stopId: z.string().optional() },
    reply({ query, ...asked }): RealtimeTripUpdate[] {
      const feed = feedOf(asked)
      return (
        feed.trips
          .filter(({ id }) => id === (query.tripId ?? id))
          .flatMap((trip) => getStopTimes(trip, feed))
          // The timetable alone is no news.
          .filter(({ stopId, isRealtime }) => isRealtime && stopId === (query.stopId ?? stopId))
      )
    },
  }),

  answer('GET /gtfs/realtime/serviceAlerts', {
    query: {
      routeId: z.string().optional(),
      tripId: z.string().optional(),
      stopId: z.string().optional(),
    },
    reply({ agency, query }): RealtimeServiceAlert[] {
      const ids = Object.values(query).filter((id) => id !== undefined)
      return ids.length ? alertsAbout(agency.busAlerts, ids) : [...agency.busAlerts]
    },
  }),

  answer('GET /gtfs/fixedRouteShapes', {
    reply({ agency }) {
      const ways = linesFor(agency).map((line) => ({ ...line, path: line.patterns[0].path }))
      return wholeList(
        [...ways, ...agency.busWays].map((line): FixedRouteShape => {
          const route = toRoute(line)
          const { routeId, color, textColor } = route
          return { routeId, route, polylines: [encode(line.path)], color, textColor }
        }),
      )
    },
  }),

  answer('GET /gtfs/fixedRouteDirectionShapes/:tripGtfsId', {
    reply({ agency, params }): FixedRouteDirectionShape {
      const { line, pattern } = findTrip(params.tripGtfsId, tripsFor(agency))
      return {
        routeId: line.id,
        route: toRoute(line),
        polylines: [encode(pattern.path)],
        stops: pattern.stops.map(({ id, name, position: [stopLon, stopLat] }) => ({
          id,
          stopName: name,
          stopLat,
          stopLon,
        })),
        name: pattern.stops.at(-1)!.name,
        directionId: pattern.direction,
      }
    },
  }),
]
