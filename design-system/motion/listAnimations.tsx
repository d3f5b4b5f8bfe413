import type { ComponentType } from 'react'
import Animated, { Easing, FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated'

import type { AnimatedRowProps, RowAnimation } from './listAnimations.types'

/** A view that can fade in, fade out and slide to a new place. */
export const AnimatedRow = Animated.View as unknown as ComponentType<AnimatedRowProps>

const smooth = Easing.inOut(Easing.cubic)

export const ListItemEnteringAnimation: RowAnimation = FadeIn.duration(300).easing(smooth)
export const ListItemExitingAnimation: RowAnimation = FadeOut.duration(150).easing(smooth)
export const ListItemLongExitingAnimation: RowAnimation = FadeOut.duration(300).easing(smooth)
export const LinearTransitionAnimation: RowAnimation = LinearTransition.duration(100).easing(
  Easing.linear,
)
