import type { ViewProps } from 'react-native'

export type PulsingColorViewProps = ViewProps & {
  /** The background's colour, and the one that it turns to and back from without end. */
  colors: readonly [color: string, other: string]
  /** From one colour to the other. */
  duration: number
  isPulsing?: boolean
}
