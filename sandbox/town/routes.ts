import type { Position } from '@quillon/geometry/geoJson'

import { along, lengthOf, nearestOnLine, toMetres, toPosition, type Line } from './plane'
import { crossings, edges, type Edge, type StreetKind } from './streets'

/** A way along the streets, with its length in metres and the drive in seconds. */
export type Route = { line: Position[]; distance: number; duration: number }

const metresPerSecond: Record<StreetKind, number> = { main: 11, street: 8, lane: 6 }
const walkingMetresPerSecond = 1.3
const secondsFor = ({ street }: Edge, metres: number) => metres / metresPerSecond[street.kind]

/** Where one gets onto the streets, nearest to the position. */
function nearestStreet(position: Position) {
  const point = toMetres(position)
  return edges
    .map((edge) => ({ edge, ...nearestOnLine(edge.line, point) }))
    .reduce((nearest, each) => (each.distance < nearest.distance ? each : nearest))
}

/** A street's line from one distance to another, against its direction if need be. */
function pieceOf(line: Line, from: number, to: number): Line {
  if (from > to) return pieceOf(line, to, from).toReversed()
  const inner = line.filter((_point, index) => {
    const metres = lengthOf(line.slice(0, index + 1))
    return metres > from && metres < to
  })
  return [along(line, from).point, ...inner, along(line, to).point]
}

type Leg = { seconds: number; before?: string; line: Line }

/** The quickest way to each crossing from the given ones. */
function exploreFrom(starts: Map<string, Leg>) {
  const legs = new Map(starts)
  const open = new Set(legs.keys())
  const secondsTo = (crossing: string) => legs.get(crossing)?.seconds ?? Infinity
  while (open.size) {
    const here = [...open].reduce((a, b) => (secondsTo(b) < secondsTo(a) ? b : a))
    open.delete(here)
    for (const edge of crossings.get(here) ?? []) {
      const isForward = edge.from === here
      const there = isForward ? edge.to : edge.from
      const seconds = secondsTo(here) + secondsFor(edge, edge.length)
      if (seconds < secondsTo(there)) {
        legs.set(there, {
          seconds,
          before: here,
          line: isForward ? edge.line : edge.line.toReversed(),
        })
        open.add(there)
      }
    }
  }
  return legs
}

const known = new Map<string, Route>()

/** Vehicles wait at the same places, and riders ask for the same trip again and again. */
export function findRoute(from: Position, to: Position): Route {
  const ends = `${from} ${to}`
  const route = known.get(ends) ?? planRoute(from, to)
  known.set(ends, route)
  return route
}

function planRoute(from: Position, to: Position): Route {
  const start = nearestStreet(from)
  const end = nearestStreet(to)
  if (start.edge === end.edge) {
    const line = pieceOf(start.edge.line, start.metres, end.metres)
    return routeAlong([line], secondsFor(start.edge, lengthOf(line)))
  }

  const legTo = ({ edge, metres }: typeof start, crossing: 'from' | 'to'): Leg => {
    const line = pieceOf(edge.line, metres, crossing === 'from' ? 0 : edge.length)
    return { line, seconds: secondsFor(edge, lengthOf(line)) }
  }
  const legs = exploreFrom(
    new Map([
      [start.edge.from, legTo(start, 'from')],
      [start.edge.to, legTo(start, 'to')],
    ]),
  )
  const [last] = (['from', 'to'] as const)
    .map((side) => {
      const leg = legTo(end, side)
      const crossing = end.edge[side]
      return { crossing, leg, seconds: leg.seconds + legs.get(crossing)!.seconds }
    })
    .toSorted((a, b) => a.seconds - b.seconds)

  const lines: Line[] = [last!.leg.line.toReversed()]
  for (let at: string | undefined = last!.crossing; at; at = legs.get(at)!.before) {
    lines.unshift(legs.get(at)!.line)
  }
  return routeAlong(lines, last!.seconds)
}

/** The same way on foot. */
export function findWalk(from: Position, to: Position): Route {
  const { line, distance } = findRoute(from, to)
  return { line, distance, duration: Math.round(distance / walkingMetresPerSecond) }
}

function routeAlong(lines: Line[], seconds: number): Route {
  const line = lines.flatMap((each, index) => (index ? each.slice(1) : each))
  return {
    line: line.map(toPosition),
    distance: Math.round(lengthOf(line)),
    duration: Math.round(seconds),
  }
}

/** Where on the route one is after so many seconds, and the compass bearing of the drive there. */
export function placeOnRoute({ line, duration }: Route, seconds: number) {
  const metres = line.map(toMetres)
  const share = duration ? Math.min(Math.max(seconds / duration, 0), 1) : 1
  const { point, heading } = along(metres, lengthOf(metres) * share)
  const bearing = (Math.atan2(heading[0], heading[1]) * 180) / Math.PI
  return { position: toPosition(point), bearing: (bearing + 360) % 360 }
}
