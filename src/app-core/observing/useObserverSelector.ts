import { reaction } from 'mobx'
import { useEffect, useState } from 'react'

/**
 * A value read from stores, kept up to date, in a component that observes nothing else. The selector
 * of the first render stays, so it reads stores only.
 */
export function useObserverSelector<Value>(selector: () => Value): Value {
  const [select] = useState(() => selector)
  const [value, setValue] = useState(select)
  useEffect(
    // A stored value may itself be a function.
    () => reaction(select, (latest) => setValue(() => latest), { fireImmediately: true }),
    [select],
  )
  return value
}
