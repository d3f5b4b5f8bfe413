import type { EffectCallback } from 'react'

import { AccessibilityFocusHelper } from './AccessibilityFocusHelper'
import { isFocusLost } from './isFocusLost'

const lookMilliseconds = 100
const mostLooks = 50

/**
 * In browsers no event tells that a screen has appeared, and its heading may only come with an
 * answer. So this looks for it some times. On a page that was only just loaded the focus stays at
 * the top.
 */
export const focusOnArrival: EffectCallback = () => {
  if (!navigator.userActivation?.hasBeenActive) return
  // In a sheet that led here and only now closes, it is lost a moment later.
  const before = document.activeElement
  let looks = 0
  const timer = setInterval(() => {
    if (isFocusLost()) AccessibilityFocusHelper.refocus()
    looks += 1
    const hasArrived = !isFocusLost() && document.activeElement !== before
    if (looks === mostLooks || hasArrived) clearInterval(timer)
  }, lookMilliseconds)
  return () => clearInterval(timer)
}
