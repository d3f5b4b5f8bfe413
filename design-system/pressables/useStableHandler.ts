import { useCallback, useEffect, useRef } from 'react'

/** One function for all drawings of a component, which always does what the latest one would. */
export function useStableHandler<Arguments extends unknown[], Result>(
  handler: (...given: Arguments) => Result,
) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  return useCallback((...given: Arguments) => latest.current(...given), [])
}
