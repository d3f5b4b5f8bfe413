import { View, type ViewProps } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import { defineAnimation } from './defineAnimation'

const pulse = defineAnimation({
  animationKeyframes: {
    from: { opacity: 0.5, transform: 'scale(1)' },
    to: { opacity: 0, transform: 'scale(1.5)' },
  },
  animationDuration: '3000ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-out',
})

export const PulseView = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[style, { opacity: 0 }, useReducedMotion() ? undefined : pulse]} />
)
