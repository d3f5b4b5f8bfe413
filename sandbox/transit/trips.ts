import type { RealtimeVehiclePosition } from '@quillon/gtfs-client/schemas'
import { moment } from '@quillon/time/moment'

import { placeOnRoute } from '../town'
import { getBusLines, type BusLine, type Pattern } from './busLines'
import type { Agency } from '../core/World'

const secondsOfDay = 24 * 3600
/** Buses wait at their first stop for the last minutes before they leave. */
const waiting = 300
/** How often a bus tells its position. */
const reporting = 15

/** One bus from its first stop to its last, every day. */
export type Trip = {
  id: string
  line: BusLine
  pattern: Pattern
  /** When it is due to leave, in seconds of the day. */
  start: number
  /** In seconds. */
  delay: number
  isCancelled?: boolean
  /** A stop that a detour leaves out for some time. */
  leavesOut?: { stopId: string; untilTs: number }
  /** Its vehicle doesn't tell where it is. */
  isUnplaced?: boolean
}

/** What a day makes of the timetable, for all buses alike. */
export type BusRun = Partial<Pick<Trip, 'delay' | 'isCancelled'>>

const buildPatternTrips = (line: BusLine, pattern: Pattern): Trip[] => {
  const trips: Trip[] = []
  for (let start = 0; start < secondsOfDay; start += line.minutesBetweenBuses * 60) {
    const minute = start / 60
    // Every third bus runs two minutes late.
    const delay = minute % 3 === 0 ? 120 : 0
    trips.push({ id: `${pattern.id}:${minute}`, line, pattern, start, delay })
  }
  return trips
}

/** A line's buses of a day. They run by night, too, so that riders always find one. */
export const buildTrips = (line: BusLine) =>
  line.patterns.flatMap((pattern) => buildPatternTrips(line, pattern))

let trips: Trip[] | undefined

/** Those of the town's own lines. */
export const getTrips = () => (trips ??= getBusLines().flatMap(buildTrips))

/** All that riders of an agency are told of. */
export const tripsFor = ({ otherBuses }: Agency): readonly Trip[] => [...getTrips(), ...otherBuses]

export const linesFor = ({ otherBuses }: Agency): readonly BusLine[] => [
  ...new Set([...getBusLines(), ...otherBuses.map(({ line }) => line)]),
]

/** A moment, and the starts of the days around it: the one before, its own and the next. */
export type Timetable = { nowTs: number; days: readonly number[] }

export function timetableAt(nowTs: number, timezone: string): Timetable {
  const today = moment.unix(nowTs).tz(timezone).startOf('day')
  return { nowTs, days: [-1, 0, 1].map((ahead) => today.clone().add(ahead, 'days').unix()) }
}

/** The day on which a time of day comes next. */
export const dayOf = ({ nowTs, days }: Timetable, time: number) =>
  days.find((day) => day + time >= nowTs) ?? days.at(-1)!

/** When the bus is at its last stop. */
export const endOf = ({ pattern, start, delay }: Trip) => start + pattern.times.at(-1)! + delay

/** Where the bus is, unless it isn't on the road at this time. */
export function findBus(trip: Trip, timetable: Timetable): RealtimeVehiclePosition | undefined {
  const { id, line, pattern, start, delay, isCancelled, isUnplaced } = trip
  const { times, legs, direction } = pattern
  const lastUpdated = timetable.nowTs - (timetable.nowTs % reporting)
  const sinceStart = lastUpdated - dayOf(timetable, endOf(trip)) - start - delay
  if (isCancelled || sinceStart < -waiting || sinceStart > times.at(-1)!) return undefined

  const leg = Math.max(
    times.findLastIndex((time) => time < sinceStart),
    0,
  )
  const { position, bearing } = placeOnRoute(legs[leg]!, sinceStart - times[leg]!)
  return {
    vehicle: {
      id: `bus:${id}`,
      label: `Line ${line.shortName ?? line.longName}`,
      licensePlate: null,
    },
    tripId: id,
    routeId: line.id,
    directionId: String(direction),
    // A feed's numbers are 0 where it has none.
    position: isUnplaced
      ? { longitude: 0, latitude: 0, bearing: null, speed: null }
      : { longitude: position[0], latitude: position[1], bearing, speed: null },
    lastUpdated,
    occupancyStatus: 'MANY_SEATS_AVAILABLE',
  }
}
