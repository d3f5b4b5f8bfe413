import type { EffectCallback } from 'react'

import { AccessibilityFocusHelper } from './AccessibilityFocusHelper'

/** Whether the focus went with the screen that it was on, rather than to a field of the new one. */
function isFocusLost() {
  const { activeElement, body } = document
  return !activeElement || activeElement === body || activeElement.getClientRects().length === 0
}

/**
 * Browsers' stacks don't tell when a screen has appeared; a frame later it has. A page that nobody
 * has touched yet keeps its focus at the top, as any other page.
 */
export const focusOnArrival: EffectCallback = () => {
  if (!navigator.userActivation?.hasBeenActive) return
  const frame = requestAnimationFrame(() => {
    if (isFocusLost()) AccessibilityFocusHelper.refocus()
  })
  return () => cancelAnimationFrame(frame)
}
