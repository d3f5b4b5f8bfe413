import { View } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import { defineAnimation } from './defineAnimation'
import type { TurningViewProps } from './turningView.types'

const turning = defineAnimation({
  animationKeyframes: { to: { transform: 'rotate(-360deg)' } },
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
})

export function TurningView({ duration, style, ...rest }: TurningViewProps) {
  const isStill = useReducedMotion()
  return (
    <View
      {...rest}
      style={[style, !isStill && [turning, { animationDuration: `${duration}ms` } as object]]}
    />
  )
}
