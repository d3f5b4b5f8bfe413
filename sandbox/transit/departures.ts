import type { RealtimeServiceAlert, RealtimeTripUpdate } from '@quillon/gtfs-client/schemas'

import { alertsAbout } from './alerts'
import { dayOf, endOf, type Timetable, type Trip } from './trips'

/** The town knows where its buses are, and so how late they will be, this far ahead. */
const foreseen = 1800
/** Of a bus that doesn't come it tells for longer than it should have taken. */
const toldOfCancelled = 3600

/** What is known at one moment. */
export type Feed = Timetable & { trips: readonly Trip[]; alerts: readonly RealtimeServiceAlert[] }

function getStopTime(
  trip: Trip,
  stopPosition: number,
  serviceDay: number,
  feed: Feed,
): RealtimeTripUpdate {
  const { id, line, pattern, start, leavesOut } = trip
  const stop = pattern.stops[stopPosition]!
  const scheduled = start + pattern.times[stopPosition]!
  // A detour is known long before.
  const isLeftOut = stop.id === leavesOut?.stopId && serviceDay + scheduled < leavesOut.untilTs
  const isCancelled = trip.isCancelled || isLeftOut
  const isRealtime = isLeftOut || serviceDay + scheduled - feed.nowTs < foreseen
  const delay = isRealtime && !isCancelled ? trip.delay : 0
  const alerts = alertsAbout(feed.alerts, [id, line.id, stop.id])
  return {
    tripId: id,
    routeId: line.id,
    stopId: stop.id,
    stopName: stop.name,
    directionId: String(pattern.direction),
    routeShortName: line.shortName,
    routeLongName: line.longName,
    routeColor: line.color,
    routeTextColor: line.textColor,
    routeMode: line.mode ?? 'BUS',
    hasAlert: alerts.length > 0,
    alerts,
    isRealtime,
    delay,
    scheduledArrival: scheduled,
    scheduledDeparture: scheduled,
    realtimeArrival: scheduled + delay,
    realtimeDeparture: scheduled + delay,
    headsign: pattern.stops.at(-1)!.name,
    serviceDay,
    stopPosition,
    realtimeState: isRealtime ? (isCancelled ? 'CANCELED' : 'UPDATED') : 'SCHEDULED',
  }
}

/** When the bus is at each of its stops. */
export function getStopTimes(trip: Trip, feed: Feed) {
  const day = dayOf(feed, endOf(trip) + (trip.isCancelled ? toldOfCancelled : 0))
  return trip.pattern.stops.map((_stop, position) => getStopTime(trip, position, day, feed))
}

const leavesAt = ({ serviceDay, realtimeDeparture }: RealtimeTripUpdate) =>
  serviceDay + realtimeDeparture

type Choice = { patternId?: string; count: number; withinSeconds: number }

/** The next buses that leave a stop, soonest first. */
export const getDepartures = (
  stopId: string,
  feed: Feed,
  { patternId, count, withinSeconds }: Choice,
) =>
  feed.trips
    .filter(({ pattern }) => pattern.id === (patternId ?? pattern.id))
    .flatMap((trip) => {
      const { stops, times } = trip.pattern
      // Nobody gets on at the last stop.
      return stops.slice(0, -1).flatMap(({ id }, position) => {
        if (id !== stopId) return []
        const day = dayOf(feed, trip.start + times[position]! + trip.delay)
        return [getStopTime(trip, position, day, feed)]
      })
    })
    .filter((time) => leavesAt(time) <= feed.nowTs + withinSeconds)
    .toSorted((a, b) => leavesAt(a) - leavesAt(b))
    .slice(0, count)
