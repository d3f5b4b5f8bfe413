import { View, type ViewStyle } from 'react-native'

import type { GradientViewProps } from './gradientView.types'

/** Runs from the first colour to the last, downwards unless it is told otherwise. */
export const GradientView = ({
  colors,
  direction = 'to bottom',
  style,
  ...rest
}: GradientViewProps) => {
  const gradient = {
    experimental_backgroundImage: `linear-gradient(${[direction, ...colors].join()})`,
  }
  return <View {...rest} style={[gradient as ViewStyle, style]} />
}
