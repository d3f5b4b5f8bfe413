import { groundAt } from './land'
import { bend, chance, isBuiltUp, mainColumns, mainRows, railwayRow, type Cell } from './plan'
import { lengthOf, type Line } from './plane'
import { columnNames, rowNames } from './streetNames'
import { isInLake, isNearWater, isWater } from './water'

export type StreetKind = 'main' | 'street' | 'lane'

type Street = { name: string; kind: StreetKind }

/** A piece of street from one crossing to the next. */
export type Edge = {
  street: Street
  from: string
  to: string
  line: Line
  length: number
  /** Its houses have the numbers of this hundred; null outside the town, where nobody lives. */
  block: number | null
}

/** How far the main roads lead out into the country. */
const country = { from: -34, to: 66 }

function layEdges(street: Street, cells: readonly Cell[]): Edge[] {
  const edges: Edge[] = []
  let block = 0
  cells.slice(1).forEach((to, index) => {
    const from = cells[index]!
    const at = (share: number): Cell => [
      from[0] + (to[0] - from[0]) * share,
      from[1] + (to[1] - from[1]) * share,
    ]
    const line = [0, 0.25, 0.5, 0.75, 1].map((share) => bend(at(share)))
    const length = lengthOf(line)
    const isInTown = line.every((point) => isBuiltUp(point))
    if (isInTown) block++
    if (isOpen(street.kind, at(0.5), line, isInTown)) {
      const ends = { from: from.join('/'), to: to.join('/') }
      edges.push({ street, ...ends, line, length, block: isInTown ? block : null })
    }
  })
  return edges
}

/** Main roads run on, over bridges if need be; the others end at water, grounds and the railway. */
function isOpen(kind: StreetKind, middle: Cell, line: Line, isInTown: boolean) {
  const [column, row] = middle
  if (kind === 'main') {
    const isEastbound = Number.isInteger(row)
    return !line.some(isEastbound ? isInLake : isWater)
  }
  return (
    isInTown &&
    !line.some(isNearWater) &&
    !groundAt(middle) &&
    row !== railwayRow + 0.5 &&
    chance(column, row) > 0.1
  )
}

const layLines = (names: string[], mains: number[], cellOf: (line: number, step: number) => Cell) =>
  names.flatMap((name, line) => {
    const isMain = mains.includes(line)
    const kind = isMain ? 'main' : chance(line, mains.length) > 0.5 ? 'street' : 'lane'
    const [first, last] = isMain ? [country.from, country.to] : [0, 33]
    const steps = Array.from({ length: last - first + 1 }, (_, step) => cellOf(line, first + step))
    return layEdges({ name, kind }, steps)
  })

const all = [
  ...layLines(columnNames, mainColumns, (column, row) => [column, row]),
  ...layLines(rowNames, mainRows, (row, column) => [column, row]),
]

/** Crossings with the pieces of street that meet there. */
export const crossings = new Map<string, Edge[]>()
for (const edge of all) {
  for (const end of [edge.from, edge.to]) {
    crossings.set(end, [...(crossings.get(end) ?? []), edge])
  }
}

/** What can be reached from the middle of the town; stray pieces are left out. */
function reachable(start: string) {
  const seen = new Set([start])
  for (const crossing of seen) {
    crossings.get(crossing)?.forEach(({ from, to }) => seen.add(from).add(to))
  }
  return seen
}
const connected = reachable('16/12')

export const edges: readonly Edge[] = all.filter(({ from }) => connected.has(from))
