import { useEffect, useState } from 'react'

/**
 * Turns true once the screen has settled. Controls that would catch a screen reader's focus before
 * the heading stay hidden from it until then.
 */
export function useAccessibilityDelay({ delay = 500 } = {}) {
  const [isSettled, setSettled] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), delay)
    return () => clearTimeout(timer)
  }, [delay])
  return isSettled
}
