import { View } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import { defineAnimation } from './defineAnimation'
import type { AnimatedRowProps, RowAnimation } from './listAnimations.types'

/** A browser fades rows in; leaving and moving happen at once. */
export function AnimatedRow({
  entering,
  exiting: _exiting,
  layout: _layout,
  style,
  ...rest
}: AnimatedRowProps) {
  const isStill = useReducedMotion()
  return <View {...rest} style={[style, !isStill && entering]} />
}

export const ListItemEnteringAnimation: RowAnimation = defineAnimation({
  animationKeyframes: { from: { opacity: 0 } },
  animationDuration: '300ms',
  animationTimingFunction: 'ease-in-out',
})
export const ListItemExitingAnimation: RowAnimation = {}
export const ListItemLongExitingAnimation: RowAnimation = {}
export const LinearTransitionAnimation: RowAnimation = {}
