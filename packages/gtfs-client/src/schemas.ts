/*
 * Describes transit records as zod schemas and derives the static types from them, so a field is
 * changed in one place. Small schemas are nested in larger ones: alerts go into trip updates, and
 * these into stops and trips. The constants are evaluated from top to bottom, so a schema must
 * stay below those it uses or loading the module throws. Mind the kinds of absence: `optional`
 * refuses null, `nullable` refuses a missing key, and `nullish` takes both.
 */
import { z } from 'zod'

import {
  GtfsAlertCause,
  GtfsAlertEffect,
  GtfsAlertSeverity,
  IRealtimeServiceAlertEntityType,
} from './vocabulary/alert'
import { IRealtimeState, OccupancyStatus } from './vocabulary/realtime'
import { GtfsRouteMode } from './vocabulary/route'

/*
 * Records of fixed-route transit. A time of arrival or departure counts the seconds since the start
 * of its service day, which is `serviceDay` in Unix seconds; `delay` is positive when late.
 */

/** A feed's colour, which comes without the leading "#". */
export const gtfsHexColorSchema = z.string()

/**
 * Checks only that the value is a string; the line isn't decoded, so a malformed one passes.
 */
const encodedPolylineSchema = z.string()

/**
 * Only the description is required. Absent fields have to be left out here, whereas
 * `realtimeServiceAlertSchema` expects them as null.
 */
export const gtfsAlertSchema = z.object({
  description: z.string(),
  cause: z.enum(GtfsAlertCause).optional(),
  effect: z.enum(GtfsAlertEffect).optional(),
  severity: z.enum(GtfsAlertSeverity).optional(),
  title: z.string().optional(),
  detailsUrl: z.string().optional(),
  startTs: z.number().optional(),
  endTs: z.number().optional(),
})
export type GtfsAlert = z.infer<typeof gtfsAlertSchema>

/** The route that a shape belongs to. */
export const fixedRouteShapeSchema = z.object({
  routeId: z.string(),
  shortName: z.string().optional(),
  longName: z.string().optional(),
  color: gtfsHexColorSchema.optional(),
  textColor: gtfsHexColorSchema.optional(),
})
/**
 * This is the route nested in a shape, although the schema's name suggests the shape itself.
 * `FixedRouteShape`, with the polylines, comes from the response schema below.
 */
export type FixedRouteShapeCore = z.infer<typeof fixedRouteShapeSchema>

export const fixedRouteShapeResponseSchema = z.object({
  routeId: z.string(),
  route: fixedRouteShapeSchema,
  polylines: z.array(encodedPolylineSchema),
  color: gtfsHexColorSchema.optional(),
  textColor: gtfsHexColorSchema.optional(),
})
export type FixedRouteShape = z.infer<typeof fixedRouteShapeResponseSchema>

/**
 * Label, plate, bearing and speed may be null, but their keys must be present. A position without
 * a `bearing` key fails.
 */
export const realtimeVehiclePositionSchema = z.object({
  vehicle: z.object({
    id: z.string(),
    label: z.string().nullable(),
    licensePlate: z.string().nullable(),
  }),
  tripId: z.string(),
  routeId: z.string(),
  directionId: z.string(),
  position: z.object({
    latitude: z.number(),
    longitude: z.number(),
    bearing: z.number().nullable(),
    speed: z.number().nullable(),
  }),
  lastUpdated: z.number(),
  occupancyStatus: z.enum(OccupancyStatus),
})
export type RealtimeVehiclePosition = z.infer<typeof realtimeVehiclePositionSchema>

/**
 * The members are tried in order and the first match wins, with unknown keys dropped: an item
 * holding complete stop and route fields would keep only those of the stop. Nothing ties an item
 * to the `entityType` beside it, so tell the kinds apart by key, for example with `'stopId' in
 * item`.
 */
const alertEntitySchema = z.union([
  z.object({ stopId: z.string(), stopName: z.string(), stopCode: z.string().nullable() }),
  z.object({
    routeId: z.string(),
    longName: z.string().nullable(),
    shortName: z.string().nullable(),
  }),
  z.object({
    tripId: z.string(),
    tripHeadsign: z.string().nullable(),
    routeShortName: z.string().nullable(),
  }),
])

const realtimeServiceAlertSchema = z.object({
  id: z.string(),
  alertCause: z.enum(GtfsAlertCause).nullable(),
  alertDescriptionText: z.string(),
  alertEffect: z.enum(GtfsAlertEffect).nullable(),
  alertHeaderText: z.string().nullable(),
  alertSeverityLevel: z.enum(GtfsAlertSeverity).nullable(),
  alertUrl: z.string().nullable(),
  effectiveEndDate: z.number().nullable(),
  effectiveStartDate: z.number().nullable(),
  entities: z.object({
    entityType: z.enum(IRealtimeServiceAlertEntityType),
    entityItems: z.array(alertEntitySchema),
  }),
})
export type RealtimeServiceAlert = z.infer<typeof realtimeServiceAlertSchema>

/**
 * One alert that doesn't fit fails the parse of the whole array; an empty array passes.
 */
export const realtimeServiceAlertResponseSchema = z.array(realtimeServiceAlertSchema)

/** One trip's times at one stop: a departure of the stop, a stop time of the trip. */
export const realtimeTripUpdateSchema = z.object({
  tripId: z.string(),
  routeId: z.string(),
  stopId: z.string(),
  stopName: z.string(),
  directionId: z.string().nullable(),
  routeShortName: z.string().optional(),
  routeLongName: z.string().optional(),
  routeColor: gtfsHexColorSchema.optional(),
  routeTextColor: gtfsHexColorSchema.optional(),
  routeSortOrder: z.number().optional(),
  routeMode: z.enum(GtfsRouteMode).optional(),
  hasAlert: z.boolean(),
  alerts: z.array(realtimeServiceAlertSchema),
  /** Whether the realtime times count; otherwise the scheduled ones do. */
  isRealtime: z.boolean(),
  delay: z.number(),
  scheduledDeparture: z.number(),
  realtimeDeparture: z.number(),
  scheduledArrival: z.number(),
  realtimeArrival: z.number(),
  headsign: z.string().nullable(),
  serviceDay: z.number(),
  stopPosition: z.number(),
  realtimeState: z.enum(IRealtimeState),
})
/**
 * With `scheduledDeparture` 29100, which is 8 h 5 min into the service day, and a `delay` of 120,
 * the realtime departure would be 29220. Add `serviceDay` to get Unix seconds, and multiply by
 * 1000 for a `Date`. Times have no upper bound, so a trip running past midnight can hold 91800, or
 * 25 h 30 min.
 */
export type RealtimeTripUpdate = z.infer<typeof realtimeTripUpdateSchema>

export const realtimeTripUpdateResponseSchema = z.array(realtimeTripUpdateSchema)

export const minimalGtfsStopSchema = z.object({
  id: z.string(),
  /** The identifier in the feed; the service finds a stop or a trip by either. */
  gtfsId: z.string(),
  latitude: z.number(),
  longitude: z.number(),
})
export type GtfsMinimalStop = z.infer<typeof minimalGtfsStopSchema>

/**
 * `departures` is required even when there are none: an empty array passes, a missing key doesn't.
 */
export const gtfsStopSchema = minimalGtfsStopSchema.extend({
  name: z.string(),
  description: z.string().optional(),
  stationName: z.string().optional(),
  code: z.string().optional(),
  departures: z.array(realtimeTripUpdateSchema),
})
export type GtfsStop = z.infer<typeof gtfsStopSchema>

/**
 * The lengths of `stops` and `departures` aren't compared, so check an index before using it to
 * pair them.
 */
export const gtfsTripSchema = z.object({
  id: z.string(),
  gtfsId: z.string(),
  patternId: z.string().optional(),
  headsign: z.string().nullish(),
  shortName: z.string().optional(),
  directionId: z.string().nullish(),
  arrivalStopTime: realtimeTripUpdateSchema.optional(),
  departureStopTime: realtimeTripUpdateSchema.optional(),
  routeLongName: z.string().optional(),
  routeShortName: z.string().optional(),
  routeColor: gtfsHexColorSchema.optional(),
  routeTextColor: gtfsHexColorSchema.optional(),
  routeMode: z.enum(GtfsRouteMode).optional(),
  polyline: encodedPolylineSchema.optional(),
  stops: z.array(minimalGtfsStopSchema),
  alerts: z.array(gtfsAlertSchema),
  /** One per stop of the trip. */
  departures: z.array(realtimeTripUpdateSchema),
})
export type GtfsTrip = z.infer<typeof gtfsTripSchema>
