import { View, type ViewStyle } from 'react-native'

import type { GradientViewProps } from './gradientView.types'

export const GradientView = ({
  colors,
  direction = 'to bottom',
  style,
  ...rest
}: GradientViewProps) => {
  const gradient = { backgroundImage: `linear-gradient(${[direction, ...colors].join()})` }
  return <View {...rest} style={[gradient as ViewStyle, style]} />
}
