import { useEffect, useRef, useState } from 'react'

const settlingTime = 250

/** Follows what is typed into a field, though not letter by letter. Another field's text counts at once. */
export function useSettledText(text: string, field = '') {
  const [settled, setSettled] = useState({ text, field })
  if (field !== settled.field) setSettled({ text, field })

  const latest = useRef(settled)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => {
    latest.current = { text, field }
    timer.current ??= setTimeout(() => {
      timer.current = undefined
      setSettled((current) => (current.text === latest.current.text ? current : latest.current))
    }, settlingTime)
  }, [text, field])
  useEffect(() => () => clearTimeout(timer.current), [])

  return settled.text
}
