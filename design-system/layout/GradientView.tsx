import { View, type ViewStyle } from 'react-native'

import type { GradientViewProps } from './gradientView.types'

/** Runs from the first colour at its top to the last at its bottom. */
export const GradientView = ({ colors, style, ...rest }: GradientViewProps) => {
  const gradient = { experimental_backgroundImage: `linear-gradient(${colors.join()})` }
  return <View {...rest} style={[gradient as ViewStyle, style]} />
}
