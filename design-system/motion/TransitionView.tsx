import Animated from 'react-native-reanimated'

import { useReducedMotion } from '@/device/reduced-motion'

import { transitionStyle, type TransitionViewProps } from './transition'

/** A view whose style changes gradually, without the script thread. */
export function TransitionView({ property, duration, style, ...rest }: TransitionViewProps) {
  const transition = transitionStyle({ property, duration }, useReducedMotion())
  return <Animated.View {...rest} style={[style, transition]} />
}
