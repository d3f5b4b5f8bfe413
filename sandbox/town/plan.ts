import type { Metres } from './plane'

/*
 * The streets begin as a square grid of columns (from west to east) and rows (from south to
 * north), which `bend` lays on the ground in curves, closer together in the old centre. Blocks,
 * houses, parks and places are given in grid coordinates too, so they follow the streets.
 */

/** A point of the grid; whole numbers are crossings. */
export type Cell = readonly [column: number, row: number]

export const mainColumns = [3, 10, 16, 22, 28]
export const mainRows = [5, 12, 19, 25]

/** The railway runs between this row of streets and the next. */
export const railwayRow = 20

const turn = 0.16

export function bend([column, row]: Cell): Metres {
  const x =
    (column - 16) * 132 + 78 * Math.sin(row / 4.3 + 0.7) + 28 * Math.sin(column / 3.1 + row / 6)
  const y =
    (row - 14) * 118 + 96 * Math.sin(column / 5.6 + 0.4) + 26 * Math.sin(row / 2.9 + column / 7)
  const outwards = Math.min(Math.hypot(x, y) / 1900, 1)
  const scale = 0.72 + 0.28 * outwards ** 2 * (3 - 2 * outwards)
  return [
    scale * (x * Math.cos(turn) + y * Math.sin(turn)),
    scale * (y * Math.cos(turn) - x * Math.sin(turn)),
  ]
}

/** Between 0 and 1, the same for the same arguments: variety without a state. */
export function chance(...values: number[]) {
  const mixed = values.reduce((sum, value, index) => sum + value * (127.1 + index * 184.6), 0)
  const value = Math.sin(mixed) * 43758.5453
  return value - Math.floor(value)
}

/** Whether the town's houses reach this far out; `reach` widens or narrows the town. */
export function isBuiltUp([x, y]: Metres, reach = 1) {
  const angle = Math.atan2(y - 250, x)
  const radius = 1780 + 190 * Math.sin(angle * 3 + 0.6) + 120 * Math.sin(angle * 5)
  return Math.hypot(x, y - 250) < radius * reach
}

/** The line around the town's last houses. */
export const townEdge = (reach = 1): Metres[] =>
  Array.from({ length: 72 }, (_, index) => {
    const angle = (index / 72) * 2 * Math.PI
    const at = (radius: number): Metres => [
      Math.cos(angle) * radius,
      250 + Math.sin(angle) * radius,
    ]
    let radius = 500
    while (isBuiltUp(at(radius), reach)) radius += 20
    return at(radius)
  })
