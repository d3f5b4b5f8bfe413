import { useCallback, useMemo, useState } from 'react'

import { mergeProps } from './mergeProps'

/** Collects what several components say of one thing that they share. */
export function usePropsRegistry<Props extends object>(
  defaults: Props,
  handlerKeys: readonly (keyof Props)[],
) {
  const [records, setRecords] = useState<ReadonlyMap<string, Props>>(() => new Map())

  const unregister = useCallback((id: string) => {
    setRecords((current) => new Map([...current].filter(([key]) => key !== id)))
  }, [])
  const register = useCallback(
    (id: string, props: Props) => {
      setRecords((current) => new Map(current).set(id, props))
      return () => unregister(id)
    },
    [unregister],
  )
  const mergedProps = useMemo(
    () => mergeProps(defaults, records.values(), handlerKeys),
    [defaults, records, handlerKeys],
  )
  return { register, unregister, mergedProps }
}
