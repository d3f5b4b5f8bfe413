import AsyncLock from 'async-lock'

import type { TakeTurn } from './types'

const lock = new AsyncLock()

/** A turn ends with its window. Pages that come without encryption have no locks. */
export const takeTurn: TakeTurn = (name, act) =>
  'locks' in navigator ? navigator.locks.request(name, act) : lock.acquire(name, act)
