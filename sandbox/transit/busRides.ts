import type { Position } from '@quillon/geometry/geoJson'

import { getBusLines, type BusStop, type Pattern } from './busLines'
import { dayOf, getTrips, type Timetable, type Trip } from './trips'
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
export const findBusWays = (from: Position, to: Position): BusWay[] =>
  getBusLines()
    .flatMap(({ patterns }) => patterns)
    .flatMap((pattern) => {
      const { stops, times } = pattern
      const nearest = (place: Position) => {
        const away = ({ position }: BusStop) => distance(toMetres(position), toMetres(place))
        return stops.indexOf(stops.toSorted((a, b) => away(a) - away(b))[0]!)
      }
      const [board, exit] = [nearest(from), nearest(to)]
      if (board >= exit) return []
      return [{ pattern, board, exit, seconds: times[exit]! - times[board]! }]
    })

/** The buses on that way within a day, soonest first, with the time at which they should leave. */
export const findBuses = (
  { pattern, board }: BusWay,
  timetable: Timetable,
): { trip: Trip; ts: number }[] =>
  getTrips()
    .filter((trip) => trip.pattern.id === pattern.id)
    .map((trip) => {
      const time = trip.start + pattern.times[board]!
      return { trip, ts: dayOf(timetable, time) + time }
    })
    .toSorted((a, b) => a.ts - b.ts)
