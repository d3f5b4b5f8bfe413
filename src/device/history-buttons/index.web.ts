import type { HistoryButtons } from './types'

let arePressed = false
let heldPath: string | undefined
let isReturning = false

/** Whether the rider must not get away with it; then the router doesn't hear of it either. */
function isHeldBack() {
  const hasLeft = heldPath !== undefined && window.location.pathname !== heldPath
  const hasReturned = isReturning && !hasLeft
  isReturning = hasLeft
  if (hasLeft) window.history.forward()
  return hasLeft || hasReturned
}

// Events of the window reach listeners in the order of their making, so this one is made first.
window.addEventListener('popstate', (event) => {
  if (isHeldBack()) {
    event.stopImmediatePropagation()
    return
  }
  arePressed = true
  // The router has drawn the other screen by then.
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
