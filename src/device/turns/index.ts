import AsyncLock from 'async-lock'

import type { TakeTurn } from './types'

const lock = new AsyncLock()

/** A phone shows the app in one window. */
export const takeTurn: TakeTurn = (name, act) => lock.acquire(name, act)
