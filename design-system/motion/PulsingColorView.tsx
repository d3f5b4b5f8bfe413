import Animated from 'react-native-reanimated'

import { useReducedMotion } from '@/device/reduced-motion'

import type { PulsingColorViewProps } from './PulsingColorView.types'

/** Draws attention to something that goes on, without the script thread. */
export function PulsingColorView({
  colors: [color, other],
  duration,
  isPulsing = true,
  style,
  ...rest
}: PulsingColorViewProps) {
  const isStill = useReducedMotion() || !isPulsing
  const pulse = {
    animationName: { from: { backgroundColor: color }, to: { backgroundColor: other } },
    animationDuration: `${duration}ms`,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as const
  return <Animated.View {...rest} style={[style, { backgroundColor: color }, !isStill && pulse]} />
}
