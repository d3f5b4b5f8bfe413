import { outline } from './land'
import { chance, isBuiltUp } from './plan'
import { insideOf, smooth, type Metres } from './plane'
import { isNearWater } from './water'

const wood = (x: number, y: number, size: number) =>
  smooth(
    Array.from({ length: 9 }, (_, index): Metres => {
      const angle = (index / 9) * 2 * Math.PI
      const reach = size * (0.7 + 0.6 * chance(x, y, index))
      return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * 0.8]
    }),
    true,
  )

export const woods = [
  wood(-2950, 1700, 620),
  wood(2850, 1900, 560),
  wood(700, 3100, 480),
  wood(-3000, -600, 420),
  wood(3100, -300, 380),
  wood(-500, 3700, 420),
  wood(-4100, 600, 500),
  wood(4200, 900, 520),
  wood(2300, 4200, 600),
  wood(-5200, 2600, 640),
  wood(5400, 2900, 700),
  wood(-4600, -1100, 380),
]

const isInWood = woods.map(insideOf)

/** Farmland around the town, in parcels of three shades. */
export const fields = range(-26, 56, 3).flatMap((column) =>
  range(-6, 54, 4).flatMap((row) => {
    const corners = outline([column, column + 3, row, row + 4], 0.05)
    const isFarmland = corners.every(
      (point) =>
        !isBuiltUp(point, 1.08) && !isNearWater(point) && !isInWood.some((isIn) => isIn(point)),
    )
    return isFarmland && chance(column, row) > 0.25
      ? [{ shade: Math.floor(chance(row, column) * 3), corners }]
      : []
  }),
)

function range(from: number, to: number, step: number) {
  return Array.from({ length: Math.ceil((to - from) / step) }, (_, index) => from + index * step)
}
