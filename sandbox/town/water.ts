import { beside, insideOf, smooth, type Line, type Metres } from './plane'

export const riverCourse = smooth([
  [-14_000, 46_000],
  [-9500, 32_000],
  [-8200, 21_000],
  [-4900, 13_000],
  [-3100, 8000],
  [-2300, 5600],
  [-1500, 3600],
  [-1180, 2700],
  [-700, 1950],
  [-760, 1300],
  [-420, 700],
  [-560, 80],
  [-330, -500],
  [-420, -1020],
  [-120, -1500],
  [60, -2100],
])

const band = (line: Line, width: number) => [
  ...beside(line, width / 2),
  ...beside(line, -width / 2).reverse(),
]

const shoreLine = smooth([
  [-60_000, -9000],
  [-36_000, 1500],
  [-21_000, -4200],
  [-9000, -2600],
  [-6600, -2100],
  [-4200, -2300],
  [-2900, -1750],
  [-1900, -1830],
  [-1150, -1480],
  [-500, -1620],
  [60, -1500],
  [560, -1330],
  [1100, -1560],
  [1750, -1380],
  [2700, -1750],
  [4200, -1500],
  [6500, -2000],
  [9000, -1700],
  [19_000, -5200],
  [38_000, 2000],
  [60_000, -7000],
])

export const river = band(riverCourse, 72)
export const lake: Metres[] = [...shoreLine, [60_000, -60_000], [-60_000, -60_000]]

/** The green banks, on which nobody builds. */
export const banks = [band(riverCourse, 200), band(shoreLine, 260)]

export const isInLake = insideOf(lake)
const isInRiver = insideOf(river)
const isOnBank = banks.map(insideOf)

export const isWater = (point: Metres) => isInRiver(point) || isInLake(point)
export const isNearWater = (point: Metres) => isWater(point) || isOnBank.some((isOn) => isOn(point))

/** Footpaths along the water. */
export const waterside = [
  beside(riverCourse, 66),
  beside(riverCourse, -66),
  beside(shoreLine, 70),
].map((path) => path.filter((point) => !isWater(point)))
