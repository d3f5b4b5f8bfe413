import { useEffect } from 'react'

import { loadScreens } from '@/app-screens/lateScreen'

const settlingMilliseconds = 1000

/** Brings the other screens while the rider looks at the first one, so that no tap waits for them. */
export function useEarlyScreens() {
  useEffect(() => {
    // Should it fail, the first of them to be opened tries again.
    const timer = setTimeout(() => void loadScreens().catch(() => undefined), settlingMilliseconds)
    return () => clearTimeout(timer)
  }, [])
}
