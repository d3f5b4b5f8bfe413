import type { Position } from '@quillon/geometry/geoJson'

import type { BusStop, Pattern } from './busLines'
import { dayOf, linesFor, tripsFor, type Timetable, type Trip } from './trips'
import type { Agency } from '../core/World'
import { toMetres } from '../town'
import { distance } from '../town/plane'

/** A line as a rider takes it, from one of its stops to another. */
export type BusWay = {
  pattern: Pattern
  /** Where the rider boards and gets off, counted from the line's first stop. */
  board: number
  exit: number
  seconds: number
}

/** The ways by bus between the stops nearest to two places, one for each line that goes there. */
export const findBusWays = (agency: Agency, from: Position, to: Position): BusWay[] =>
  linesFor(agency)
    .flatMap(({ patterns }) => patterns)
    .flatMap((pattern) => {
      const { stops, times } = pattern
      const nearest = (place: Position) => {
        const away = ({ position }: BusStop) => distance(toMetres(position), toMetres(place))
        return stops.toSorted((a, b) => away(a) - away(b))[0]!.id
      }
      const [first, last] = [nearest(from), nearest(to)]
      // A round trip calls at some stops twice: nobody rides all of it to get to the next one.
      const ids = stops.map(({ id }) => id)
      const exit = ids.indexOf(last, ids.indexOf(first) + 1)
      const board = ids.lastIndexOf(first, exit)
      if (first === last || exit < 0) return []
      return [{ pattern, board, exit, seconds: times[exit]! - times[board]! }]
    })

/** The buses on that way within a day, soonest first, with the time at which they should leave. */
export const findBuses = (
  agency: Agency,
  { pattern, board }: BusWay,
  timetable: Timetable,
): { trip: Trip; ts: number }[] =>
  tripsFor(agency)
    .filter((trip) => trip.pattern.id === pattern.id)
    .map((trip) => {
      const time = trip.start + pattern.times[board]!
      return { trip, ts: dayOf(timetable, time) + time }
    })
    .toSorted((a, b) => a.ts - b.ts)
