import type { EffectCallback } from 'react'

import { AccessibilityFocusHelper } from './AccessibilityFocusHelper'

/** Whether the focus went with the screen that it was on, rather than to a field of the new one. */
function isFocusLost() {
  const { activeElement, body } = document
  return !activeElement || activeElement === body || activeElement.getClientRects().length === 0
}

const lookMilliseconds = 100
const mostLooks = 50

/**
 * Browsers' stacks don't tell when a screen has appeared, and what takes the focus may come with an
 * answer only. A page that nobody has touched yet keeps its focus at the top, as any other page.
 */
export const focusOnArrival: EffectCallback = () => {
  if (!navigator.userActivation?.hasBeenActive) return
  let looks = 0
  const timer = setInterval(() => {
    if (isFocusLost()) AccessibilityFocusHelper.refocus()
    looks += 1
    if (looks === mostLooks || !isFocusLost()) clearInterval(timer)
  }, lookMilliseconds)
  return () => clearInterval(timer)
}
