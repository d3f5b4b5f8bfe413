import { useEffect, useReducer } from 'react'

import { MINUTE } from './constants'

/** Draws the component again and again, so that what it says about the time stays true. */
export function useTimerTick(milliseconds = MINUTE * 1000) {
  const [, tick] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    const timer = setInterval(tick, milliseconds)
    return () => clearInterval(timer)
  }, [milliseconds])
}
