import type { SnapPoints } from '@/device/bottom-sheet/types'

/** Room for the handle, the header and a strip of the map. */
const keptFree = 200

/** How tall the content of a sheet that fits its content may get: as far as its last snap point. */
export function dynamicContentLimit(snapPoints: SnapPoints, windowHeight: number) {
  const last = snapPoints.at(-1)
  if (typeof last !== 'string') return last
  return Math.max(0, (windowHeight * Number.parseInt(last, 10)) / 100 - keptFree)
}
