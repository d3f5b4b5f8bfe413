import { useEffect } from 'react'

import { loadScreens } from '@/app-screens/lateScreen'

const settlingMilliseconds = 1000
const retryMilliseconds = 5000

/**
 * Brings the other screens while the rider looks at the first one, so that no tap waits for them.
 * Parts of home come with them, too.
 */
export function useEarlyScreens() {
  useEffect(() => {
    const load = () =>
      void loadScreens().catch(() => {
        timer = setTimeout(load, retryMilliseconds)
      })
    let timer = setTimeout(load, settlingMilliseconds)
    return () => clearTimeout(timer)
  }, [])
}
