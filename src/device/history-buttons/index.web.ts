import type { HistoryButtons } from './types'

let arePressed = false
let heldPath: string | undefined
let isReturning = false

/**
 * Undoes a step back from the path that is being kept. True for that step and for its undoing: the
 * router must hear of neither.
 */
function isHeldBack() {
  const hasLeft = heldPath !== undefined && window.location.pathname !== heldPath
  const hasReturned = isReturning && !hasLeft
  isReturning = hasLeft
  if (hasLeft) window.history.forward()
  return hasLeft || hasReturned
}

// Listeners are called in the order in which they were added: this one must come before the
// router's.
window.addEventListener('popstate', (event) => {
  if (isHeldBack()) {
    event.stopImmediatePropagation()
    return
  }
  arePressed = true
  // By then the router has rendered the other screen, which has read `arePressed`.
  setTimeout(() => (arePressed = false))
})

export const historyButtons: HistoryButtons = {
  arePressed: () => arePressed,

  hold(path) {
    heldPath = path
    return () => {
      heldPath = undefined
    }
  },
}
