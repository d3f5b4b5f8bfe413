import type { EdgePadding } from './types'

/** What padding must leave of a map, in points. */
const leastFree = 24

/** Every map engine refuses to fit anything into a padding that leaves nothing of the map. */
export function shrinkToFit(
  { top = 0, right = 0, bottom = 0, left = 0 }: Partial<EdgePadding>,
  { width, height }: { width: number; height: number },
): EdgePadding {
  const across = Math.min(1, (width - leastFree) / (left + right || 1))
  const down = Math.min(1, (height - leastFree) / (top + bottom || 1))
  return { top: top * down, bottom: bottom * down, left: left * across, right: right * across }
}
