import { withLongTimers } from './longTimers'

export function setupLongTimeoutWorkaround() {
  const { setTimeout, clearTimeout } = globalThis
  const timers = withLongTimers({
    setTimeout,
    clearTimeout: clearTimeout as (handle?: unknown) => void,
    now: Date.now,
    runWhenIdle: (step) => requestIdleCallback(step),
  })
  Object.assign(globalThis, timers)
}
