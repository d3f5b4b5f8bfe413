import type { Position } from '@quillon/geometry/geoJson'
import type { GtfsRouteMode } from '@quillon/gtfs-client/vocabulary/route'

import { findRoute, places, toPosition, type Route } from '../town'

/** Where buses stop, in front of a place of the town. */
export type BusStop = { id: string; name: string; position: Position }

/** A line in one direction. */
export type Pattern = {
  id: string
  direction: 0 | 1
  stops: BusStop[]
  /** Of each stop, in seconds after the first one. */
  times: number[]
  /** The drive from each stop to the next. */
  legs: Route[]
  path: Position[]
}

type LineNames = {
  id: string
  shortName?: string
  longName: string
  /** As feeds write it, without "#". */
  color?: string
  textColor: string
}

export type BusWay = LineNames & { path: Position[] }

export type BusLine = LineNames & {
  /** A bus, unless it says otherwise. */
  mode?: GtfsRouteMode
  minutesBetweenBuses: number
  patterns: [Pattern, ...Pattern[]]
}

type LinePlan = Omit<LineNames, 'longName'> &
  Pick<BusLine, 'minutesBetweenBuses' | 'mode'> & {
    /** The places where it stops; a line that ends where it begins runs in one direction only. */
    at: string[]
    longName?: string
  }

const plans: LinePlan[] = [
  {
    id: 'ferrow:1',
    shortName: '1',
    color: '1D4ED8',
    textColor: 'FFFFFF',
    minutesBetweenBuses: 10,
    at: [
      'Harbour Ferry Terminal',
      'Harbour Books',
      'Main Street Pharmacy',
      'Market Hall',
      'Town Hall',
      'Station Bakery',
      'Ferrow Station',
    ],
  },
  {
    id: 'ferrow:2',
    shortName: '2',
    color: 'B45309',
    textColor: 'FFFFFF',
    minutesBetweenBuses: 15,
    at: [
      'Westgate Medical Centre',
      'Westside Gym',
      'Seniors Club',
      'Courthouse',
      'The Copper Kettle',
      'Green Basket',
      'Orchard Centre',
      'Eastgate Park and Ride',
    ],
  },
]

const secondsAtStop = 20

function buildStop(name: string): BusStop {
  const { id, point } = places.find((place) => place.name === name)!
  // The nearest street begins the way to anywhere.
  const [kerb] = findRoute(toPosition(point), toPosition([0, 0])).line
  return { id: `ferrow:${id}`, name, position: kerb! }
}

function buildPattern(
  id: string,
  direction: Pattern['direction'],
  stops: BusStop[],
  legs: Route[],
): Pattern {
  const times = legs.reduce(
    (soFar, { duration }) => [...soFar, soFar.at(-1)! + duration + secondsAtStop],
    [0],
  )
  const path = legs.flatMap(({ line }) => line)
  return { id: `${id}:${direction}`, direction, stops, times, legs, path }
}

export function buildLine({ at, ...plan }: LinePlan): BusLine {
  const stops = at.map(buildStop)
  const legs = stops.slice(1).map((to, index) => findRoute(stops[index]!.position, to.position))
  const legsBack = legs.map((leg) => ({ ...leg, line: leg.line.toReversed() })).toReversed()
  const there = buildPattern(plan.id, 0, stops, legs)
  const back = buildPattern(plan.id, 1, stops.toReversed(), legsBack)
  return {
    longName: `${at[0]} – ${at.at(-1)}`,
    ...plan,
    patterns: at[0] === at.at(-1) ? [there] : [there, back],
  }
}

let lines: BusLine[] | undefined

/** The town's two bus lines. Most worlds are never asked for them, so they are laid out late. */
export const getBusLines = () => (lines ??= plans.map(buildLine))
