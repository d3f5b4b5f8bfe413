import { useCallback, useEffect, useRef } from 'react'

/** Tells late answers whether the screen that asked is still there to act on them. */
export function useIsOpen() {
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  return useCallback(() => isOpen.current, [])
}
