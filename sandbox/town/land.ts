/*
 * Holds the blocks set aside for parks, schools and the like, and turns block ranges into outlines
 * on the ground. Ranges are in grid streets, and `outline` bends them into metres, so a ground
 * keeps its fit if the streets' curves change.
 */
import { bend, type Cell } from './plan'
import type { Metres } from './plane'

/** Whole blocks of the grid: west, east, south and north street. */
type Blocks = readonly [west: number, east: number, south: number, north: number]

type Ground = { name: string; kind: GroundKind; blocks: Blocks }
export type GroundKind = 'park' | 'sports' | 'school' | 'hospital' | 'shops'

/** Blocks with something other than houses. */
export const grounds: readonly Ground[] = [
  { name: 'Founders Green', kind: 'park', blocks: [17, 19, 14, 16] },
  { name: 'Orchard Park', kind: 'park', blocks: [23, 25, 15, 18] },
  { name: 'Windmill Common', kind: 'park', blocks: [5, 8, 15, 17] },
  { name: 'Kite Hill', kind: 'park', blocks: [17, 20, 22, 24] },
  { name: 'Heron Meadow', kind: 'park', blocks: [25, 27, 8, 10] },
  { name: 'Lakeside Hospital', kind: 'hospital', blocks: [19, 21, 7, 9] },
  { name: 'Ferrow High School', kind: 'school', blocks: [23, 25, 20, 22] },
  { name: 'Riverside School', kind: 'school', blocks: [6, 8, 10, 11] },
  { name: 'Ferrow College', kind: 'school', blocks: [13, 15, 22, 24] },
  { name: 'Orchard Centre', kind: 'shops', blocks: [26, 28, 12, 14] },
  { name: 'Millpond Sports Ground', kind: 'sports', blocks: [4, 6, 20, 22] },
]

/**
 * Strict on each side, so a point on a bordering street belongs to no ground.
 */
const isWithin = ([column, row]: Cell, [west, east, south, north]: Blocks) =>
  column > west && column < east && row > south && row < north

export const groundAt = (cell: Cell) => grounds.find(({ blocks }) => isWithin(cell, blocks))

/** The outline of some blocks, a share of a block inside the streets around them. */
export function outline([west, east, south, north]: Blocks, margin = 0.08): Metres[] {
  const side = (from: Cell, to: Cell) => {
    // Three points per block let the side follow the curved streets: two blocks less the margins
    // measure 1.84, round to 2 and give 6 points.
    const steps = 3 * Math.max(1, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1])))
    return Array.from({ length: steps }, (_, step) => {
      // Stays below 1, because a side's last corner is the first point of the next side; the ring
      // has no doubled corners and is left open.
      const share = step / steps
      return bend([from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share])
    })
  }
  const [w, e, s, n] = [west + margin, east - margin, south + margin, north - margin]
  return [
    ...side([w, s], [e, s]),
    ...side([e, s], [e, n]),
    ...side([e, n], [w, n]),
    ...side([w, n], [w, s]),
  ]
}
