import { useCallback, useEffect, useRef } from 'react'

/** A function that stays the same at every render, and always calls the latest handler. */
export function useStableHandler<Arguments extends unknown[], Result>(
  handler: (...given: Arguments) => Result,
) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  return useCallback((...given: Arguments) => latest.current(...given), [])
}
