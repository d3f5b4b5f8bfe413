import type { ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'

import { useReducedMotion } from '@/device/reduced-motion'

const pulse = {
  animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 0.7 }] } },
  animationDuration: '2000ms',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const

/** Grows smaller and larger without end, unless less movement is wished for. */
export const PulsingView = ({ style, ...rest }: ViewProps) => (
  <Animated.View {...rest} style={[style, useReducedMotion() ? undefined : pulse]} />
)
