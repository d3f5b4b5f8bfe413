import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import type { AnimatedRowProps, RowAnimation } from './listAnimations.types'

/** A browser fades rows in; leaving and moving happen at once. */
export function AnimatedRow({
  entering,
  exiting: _exiting,
  layout: _layout,
  ...rest
}: AnimatedRowProps) {
  const row = useRef<View>(null)
  const isStill = useReducedMotion()
  // An animation of the style's would run anew whenever the rider comes back to the screen.
  useLayoutEffect(() => {
    if (!entering || isStill) return
    ;(row.current as unknown as HTMLElement).animate({ opacity: [0, 1] }, entering)
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a row enters once
  }, [])
  return <View {...rest} ref={row} />
}

export const ListItemEnteringAnimation: RowAnimation = { duration: 300, easing: 'ease-in-out' }
export const ListItemExitingAnimation: RowAnimation = {}
export const ListItemLongExitingAnimation: RowAnimation = {}
export const LinearTransitionAnimation: RowAnimation = {}
