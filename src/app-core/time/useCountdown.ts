import { useEffect, useState } from 'react'

const second = 1000

const begin = (seconds: number) => {
  const now = Date.now()
  return { now, end: now + seconds * second }
}

/**
 * Counts seconds down to 0. They go by the clock: a phone stops the app's timers while the rider
 * looks elsewhere.
 */
export function useCountdown(firstSeconds: number) {
  const [{ now, end }, setTimes] = useState(() => begin(firstSeconds))
  const secondsLeft = Math.max(0, Math.ceil((end - now) / second))

  useEffect(() => {
    if (secondsLeft === 0) return
    const timer = setTimeout(() => setTimes({ now: Date.now(), end }), second)
    return () => clearTimeout(timer)
  }, [now, end, secondsLeft])

  return { secondsLeft, restart: (seconds: number) => setTimes(begin(seconds)) }
}
