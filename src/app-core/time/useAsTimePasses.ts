import { compareStructural } from 'mobx'
import { useEffect, useState } from 'react'

/**
 * What is to be told at the present time. Looked at again every so often, but drawn anew only when it
 * has changed.
 */
export function useAsTimePasses<Value>(read: () => Value, milliseconds: number): Value {
  const [, setDraws] = useState(0)
  const value = read()
  // Every drawing has read the time already, so each begins the waiting anew.
  useEffect(() => {
    const timer = setInterval(() => {
      if (!compareStructural(read(), value)) setDraws((count) => count + 1)
    }, milliseconds)
    return () => clearInterval(timer)
  })
  return value
}
