import { View, type ViewStyle } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import type { TurningViewProps } from './turningView.types'

export function TurningView({ duration, style, ...rest }: TurningViewProps) {
  const turning = {
    animationKeyframes: { to: { transform: 'rotate(-360deg)' } },
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle
  return <View {...rest} style={[style, !useReducedMotion() && turning]} />
}
