import type { RefObject } from 'react'

export type KeyboardBarOptions = {
  /** After the keyboard was closed by the bar's button. */
  onPress?: () => void
  label?: string
  /** Whether a screen reader goes back to the input then. */
  refocusInput?: boolean
}

export type KeyboardBarProps = KeyboardBarOptions & {
  /** What the input names as its bar. */
  id: string
  input: RefObject<object | null>
}
