import AsyncLock from 'async-lock'

import type { TakeTurn } from './types'

const lock = new AsyncLock()

/**
 * A turn ends with its window. Pages that come without encryption have no locks, and some browsers deny them:
 * then the window at least waits for itself.
 */
export const takeTurn: TakeTurn = async (name, act) => {
  let isOurs = false
  try {
    return await navigator.locks.request(name, () => {
      isOurs = true
      return act()
    })
  } catch (error) {
    if (isOurs) throw error
    return lock.acquire(name, act)
  }
}
