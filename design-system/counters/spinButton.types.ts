import type { ViewProps } from 'react-native'

export type SpinButtonOptions = {
  label: string
  value: number
  min: number
  max: number
  isDisabled: boolean
  /** Asked for with a screen reader's gesture or the keyboard. */
  onStep: (direction: 'increment' | 'decrement') => void
}

/** Makes one element of a control with parts: what it holds is heard, and can be changed in place. */
export type UseSpinButton = (options: SpinButtonOptions) => ViewProps
