import { View, type ViewStyle } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import { transitionStyle, type TransitionViewProps } from './transition'

export function TransitionView({ property, duration, style, ...rest }: TransitionViewProps) {
  const transition = transitionStyle({ property, duration }, useReducedMotion())
  return <View {...rest} style={[style, transition as ViewStyle]} />
}
