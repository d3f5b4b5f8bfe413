import { View, type ViewStyle } from 'react-native'

import type { GradientViewProps } from './gradientView.types'

export const GradientView = ({ colors, style, ...rest }: GradientViewProps) => {
  const gradient = { backgroundImage: `linear-gradient(${colors.join()})` }
  return <View {...rest} style={[gradient as ViewStyle, style]} />
}
