/*
 * Lays out the country around the town in metres: woods, farmland, far roads and neighbouring
 * towns. Parcels of farmland are kept only where their outline stays clear of the town, water and
 * the near woods. Variety comes from `chance`, fed with coordinates or indexes, so the landscape
 * is the same on each load, and moving a patch also reshapes it.
 */
import { outline } from './land'
import { bend, chance, isBuiltUp, type Cell } from './plan'
import { insideOf, smooth, type Line, type Metres } from './plane'
import { isNearWater } from './water'

/** An uneven patch of land. */
const patch = (x: number, y: number, size: number) =>
  smooth(
    Array.from({ length: 9 }, (_, index): Metres => {
      const angle = (index / 9) * 2 * Math.PI
      const reach = size * (0.7 + 0.6 * chance(x, y, index))
      return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * 0.8]
    }),
    true,
  )

const nearWoods = [
  patch(-2950, 1700, 620),
  patch(2850, 1900, 560),
  patch(700, 3100, 480),
  patch(-3000, -600, 420),
  patch(3100, -300, 380),
  patch(-500, 3700, 420),
  patch(-4100, 600, 500),
  patch(4200, 900, 520),
  patch(2300, 4200, 600),
  patch(-5200, 2600, 640),
  patch(5400, 2900, 700),
  patch(-4600, -1100, 380),
]

/** Beyond the fields the land is only seen from far above. */
const farWoods = Array.from({ length: 130 }, (_, index) => {
  // Half a turn only, so the sine is never negative and no far wood is centred south of the town's
  // centre.
  const angle = Math.PI * chance(index, 1)
  const away = 8000 + 34_000 * chance(index, 2) ** 0.8
  return patch(Math.cos(angle) * away, Math.sin(angle) * away, 500 + 1300 * chance(index, 3))
}).filter((wood) => !wood.some(isNearWater))

export const woods = [...nearWoods, ...farWoods]

const isInWood = nearWoods.map(insideOf)

/** Farmland around the town, in parcels of three shades. */
export const fields = range(-26, 56, 3).flatMap((column) =>
  range(-6, 54, 4).flatMap((row) => {
    const corners = outline([column, column + 3, row, row + 4], 0.05)
    const isFarmland = corners.every(
      (point) =>
        !isBuiltUp(point, 1.08) && !isNearWater(point) && !isInWood.some((isIn) => isIn(point)),
    )
    // The first draw leaves about a quarter of the parcels empty; the second, with the arguments
    // swapped, picks shade 0, 1 or 2, so 0.7 gives 2.
    return isFarmland && chance(column, row) > 0.25
      ? [{ shade: Math.floor(chance(row, column) * 3), corners }]
      : []
  }),
)

/**
 * `to` itself is left out: -6 to 54 by 4 gives 15 values, the last being 50.
 */
function range(from: number, to: number, step: number) {
  return Array.from({ length: Math.ceil((to - from) / step) }, (_, index) => from + index * step)
}

/** Where the town's main roads meet on their way to others, and how they go on from there. */
const highways: readonly { from: Cell[]; course: Line }[] = [
  {
    from: [
      [10, 66],
      [16, 66],
    ],
    course: [
      [200, 9000],
      [-900, 14_000],
      [-300, 22_000],
      [-2500, 40_000],
    ],
  },
  {
    from: [
      [22, 66],
      [28, 66],
    ],
    course: [
      [3600, 9200],
      [5600, 14_000],
      [8000, 22_000],
      [15_000, 40_000],
    ],
  },
  {
    from: [
      [-34, 12],
      [-34, 19],
      [-34, 25],
    ],
    course: [
      [-9800, 1700],
      [-16_000, 2600],
      [-26_000, 4200],
      [-44_000, 6500],
    ],
  },
  {
    from: [
      [66, 12],
      [66, 19],
      [66, 25],
    ],
    course: [
      [9800, -500],
      [17_000, -1700],
      [27_000, 1500],
      [44_000, 5500],
    ],
  },
]

/**
 * Each cell in `from` gets a road of its own. Those of one highway meet at the first point of its
 * course and coincide from the second on, as `smooth` looks only one point back.
 */
export const farRoads = highways.flatMap(({ from, course }) =>
  from.map((end) => smooth([bend(end), ...course])),
)

const town = (name: string, middle: Metres, size: number) => ({
  name,
  middle,
  edge: patch(...middle, size),
})

/**
 * The last three middles are also points of highway courses, so a far road runs through each; move
 * both together.
 */
export const towns = [
  town('Alder Hills', [2100, 3250], 330),
  town('Upper Sable', [-900, 14_000], 900),
  town('Lorne Mills', [-16_000, 2600], 1200),
  town('Harrow Point', [17_000, -1700], 1000),
]
