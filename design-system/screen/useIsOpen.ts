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

/**
 * Leads on from a screen that is done: now or, when a link has covered it, as soon as it is in front again.
 * There it would offer the same once more.
 */
export function useLeadOn() {
  const isInFront = useContext(InFrontContext)
  const isOpen = useIsOpen()
  const waiting = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isInFront) return
    waiting.current?.()
    waiting.current = undefined
  }, [isInFront])
  return useCallback(
    (lead: () => void) => {
      if (isOpen()) lead()
      else waiting.current = lead
    },
    [isOpen],
  )
}
