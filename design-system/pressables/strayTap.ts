import { moving } from '@/app-core/routing/moving'

/** An unsteady hand taps again within this time, in milliseconds, and distance. */
const longestPause = 500
const farthest = 40

let last: { element: unknown; x: number; y: number; at: number } | undefined

/**
 * Whether a tap was meant for what stood there a moment ago. The first of two quick taps may open a
 * screen, and the second must not press what has come under the finger. Keyboards and screen
 * readers press at no place, and always what they mean.
 */
export function isStrayTap(element: unknown, x = 0, y = 0): boolean {
  if (x === 0 && y === 0) return false
  // Of two fingers the first one leads on.
  if (moving.isUnderWay()) return true
  const at = Date.now()
  const isStray =
    last !== undefined &&
    last.element !== element &&
    at - last.at < longestPause &&
    Math.hypot(x - last.x, y - last.y) < farthest
  // However often the hand taps on, it means the first element.
  last = { element: isStray ? last?.element : element, x, y, at }
  return isStray
}
