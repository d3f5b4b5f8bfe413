import { useState, type ReactNode } from 'react'

type Props<Value> = {
  start: Value
  children: (value: Value, setValue: (value: Value) => void) => ReactNode
}

/** Holds a value right beside what shows it, so that a change draws nothing else of the page anew. */
export function Owner<Value>({ start, children }: Props<Value>) {
  const [value, setValue] = useState(start)
  return children(value, setValue)
}
