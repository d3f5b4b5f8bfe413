import type { ViewProps } from 'react-native'

export type GradientViewProps = ViewProps & {
  colors: readonly string[]
  /** As gradients name it, such as "135deg". */
  direction?: string
}
