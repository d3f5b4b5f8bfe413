import type { ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'

import { useReducedMotion } from '@/device/reduced-motion'

const pulse = {
  animationName: {
    from: { opacity: 0.5, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 1.5 }] },
  },
  animationDuration: '3000ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-out',
} as const

/** Spreads and fades again and again, as a sign that something is being sent. */
export const PulseView = ({ style, ...rest }: ViewProps) => (
  <Animated.View
    {...rest}
    style={[style, { opacity: 0 }, useReducedMotion() ? undefined : pulse]}
  />
)
