import { View, type ViewStyle } from 'react-native'

import type { AnimatedRowProps, RowAnimation } from './listAnimations.types'

/** A browser fades rows in; leaving and moving happen at once. */
export const AnimatedRow = ({
  entering,
  exiting: _exiting,
  layout: _layout,
  style,
  ...rest
}: AnimatedRowProps) => <View {...rest} style={[style, entering as ViewStyle]} />

export const ListItemEnteringAnimation: RowAnimation = {
  animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: '300ms',
  animationTimingFunction: 'ease-in-out',
}
export const ListItemExitingAnimation: RowAnimation = {}
export const ListItemLongExitingAnimation: RowAnimation = {}
export const LinearTransitionAnimation: RowAnimation = {}
