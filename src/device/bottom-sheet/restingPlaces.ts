import type { SnapPoints } from './types'

/** Points, or a share of the window such as "45%". */
export const toHeight = (height: number | string, windowHeight: number) =>
  typeof height === 'number' ? height : (Number.parseFloat(height) / 100) * windowHeight

/** Where the sheet's top edge rests, the lowest place first; never above the window. */
export function restingPlaces(
  snapPoints: SnapPoints,
  windowHeight: number,
  contentHeight?: number,
): number[] {
  const heights = snapPoints.map((point) => toHeight(point, windowHeight))
  if (contentHeight) heights.push(contentHeight)
  const tops = heights.map((height) => Math.max(0, Math.round(windowHeight - height)))
  return [...new Set(tops)].sort((a, b) => b - a)
}

/** Where a sheet comes to rest that is let go at a speed, in points a second. */
export function nearestPlace(top: number, speed: number, places: readonly number[]): number {
  const aim = top + speed * 0.2
  return places.reduce((best, place) =>
    Math.abs(place - aim) < Math.abs(best - aim) ? place : best,
  )
}

/** Beyond its last place a sheet follows the finger less and less. */
export function resist(top: number, highest: number, lowest: number): number {
  const beyond = top < highest ? top - highest : Math.max(0, top - lowest)
  const factor = 2.5
  return top - beyond + Math.sign(beyond) * factor * (Math.sqrt(1 + Math.abs(beyond) / factor) - 1)
}
