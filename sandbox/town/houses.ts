/*
 * Works out building footprints in grid shares and bends them into metres, so they follow the
 * curved streets. Ordinary blocks are filled with rows of houses, while blocks that belong to a
 * ground are skipped and get their buildings from fixed plans instead.
 */
import { groundAt, outline, type GroundKind } from './land'
import { bend, chance, isBuiltUp, railwayRow, type Cell } from './plan'
import type { Metres } from './plane'
import { isNearWater } from './water'

/** The houses of one block: two rows, back to back, each facing its street. */
function housesOf(column: number, row: number): Metres[][] {
  const houses: Metres[][] = []
  // Within four blocks of this point houses are wider, closer together and less often missing.
  const isCentre = Math.hypot(column - 16, row - 13) < 4
  for (const [south, north] of [
    [0.13, 0.37],
    [0.63, 0.87],
  ] as const) {
    let west = 0.12
    while (west < 0.8) {
      const width = (isCentre ? 0.15 : 0.1) + 0.09 * chance(column + west, row, south)
      const depth = 0.07 * chance(column, row + west, north)
      // Only the side away from the street varies: the southern row keeps its edge at 0.13, the
      // northern at 0.87.
      const [front, back] = south < 0.5 ? [south, north - depth] : [south + depth, north]
      const east = Math.min(west + width, 0.9)
      const corners = [
        [west, front],
        [east, front],
        [east, back],
        [west, back],
      ].map(([across = 0, up = 0]) => bend([column + across, row + up]))
      const isGap = chance(column, row, west) < (isCentre ? 0.02 : 0.1)
      if (!isGap && !corners.some(isNearWater)) houses.push(corners)
      // Moves on even when the house was left out, so a gap stays as wide as the house would have
      // been.
      west = east + (isCentre ? 0.012 : 0.035)
    }
  }
  return houses
}

/**
 * Columns 0 to 32 and rows 0 to 30; index 34 is column 1, row 1.
 */
const blocks: Cell[] = Array.from({ length: 33 * 31 }, (_, index) => [
  index % 33,
  Math.floor(index / 33),
])

/** The footprints of the town's houses, block by block. */
export const houses: Metres[][][] = blocks
  .filter(([column, row]) => {
    // The middle is tested because `groundAt` does not count points on a ground's border.
    const middle: Cell = [column + 0.5, row + 0.5]
    return row !== railwayRow && !groundAt(middle) && isBuiltUp(bend(middle))
  })
  .map((block) => housesOf(...block))
  .filter((block) => block.length > 0)

/** Large buildings on their own grounds, as shares of the ground's width and depth. */
const plans: Partial<Record<GroundKind, [number, number, number, number][]>> = {
  hospital: [
    [0.15, 0.75, 0.2, 0.42],
    [0.32, 0.5, 0.42, 0.82],
    [0.6, 0.85, 0.55, 0.8],
  ],
  school: [
    [0.12, 0.7, 0.58, 0.84],
    [0.12, 0.3, 0.2, 0.58],
  ],
  shops: [
    [0.12, 0.85, 0.5, 0.85],
    [0.12, 0.4, 0.3, 0.5],
  ],
}

export function buildingsOn(
  kind: GroundKind,
  [west, east, south, north]: readonly [number, number, number, number],
) {
  const at = (from: number, to: number, share: number) => from + (to - from) * share
  // A share of 0.15 between streets 19 and 21 lies at 19.3. The margin is 0 since the shares
  // already keep clear of the streets; kinds without a plan give no buildings.
  return (plans[kind] ?? []).map(([w, e, s, n]) =>
    outline([at(west, east, w), at(west, east, e), at(south, north, s), at(south, north, n)], 0),
  )
}
