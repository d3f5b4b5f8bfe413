import { useLayoutEffect, useRef } from 'react'

/** Lets a handler read the latest value without being registered anew for each. */
export function useStableLayoutMapDependency<Value>(value: Value) {
  const latest = useRef(value)
  useLayoutEffect(() => {
    latest.current = value
  })
  return latest
}
