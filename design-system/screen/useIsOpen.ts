import { useCallback, useContext, useEffect, useRef } from 'react'

import { InFrontContext } from '../accessibility/InFrontContext'

function useLatestInEffect(value: boolean) {
  const latest = useRef(false)
  useEffect(() => {
    latest.current = value
    return () => {
      latest.current = false
    }
  }, [value])
  return useCallback(() => latest.current, [])
}

/**
 * Tells late answers whether the screen that asked is still in front of the rider, to lead them on. A link
 * may have covered it meanwhile.
 */
export const useIsOpen = () => useLatestInEffect(useContext(InFrontContext))

/** The same for what only changes the screen itself, be it covered or not. */
export const useIsMounted = () => useLatestInEffect(true)
