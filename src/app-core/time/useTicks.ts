import { useEffect, useState } from 'react'

/**
 * Draws a component anew every so often. Times that are told in minutes have to go on also while no
 * new answer comes. The count of ticks is for what must be worked out anew, too.
 */
export function useTicks(milliseconds: number, isOn = true): number {
  const [ticks, setTicks] = useState(0)
  useEffect(() => {
    if (!isOn) return
    const timer = setInterval(() => setTicks((count) => count + 1), milliseconds)
    return () => clearInterval(timer)
  }, [milliseconds, isOn])
  return ticks
}
