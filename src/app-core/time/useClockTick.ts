import { useEffect, useReducer } from 'react'

/** Draws a component anew at regular times, in milliseconds, because it shows how far away something is. */
export function useClockTick(interval: number) {
  const [, redraw] = useReducer((ticks: number) => ticks + 1, 0)
  useEffect(() => {
    const timer = setInterval(redraw, interval)
    return () => clearInterval(timer)
  }, [interval])
}
