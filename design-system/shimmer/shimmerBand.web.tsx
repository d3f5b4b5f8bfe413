/*
 * Moves the gradient in the browser with the Web Animations API. The clock is a constant that the
 * bands never read; each runs an endless animation of its own. With reduced motion none starts,
 * and the gradient stands still.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import {
  gradientOf,
  ShimmerDirection,
  type ShimmerBandType,
  type UseShimmerClock,
} from './shimmer.types'

const pageClock = {}

/** All bands follow the page's own time, which keeps them in step. */
export const useShimmerClock: UseShimmerClock = () => pageClock

export const ShimmerBand: ShimmerBandType = ({ direction, duration, colors, style }) => {
  const band = useRef<View>(null)
  const isStill = useReducedMotion()
  useEffect(() => {
    if (isStill) return
    const sides = ['translateX(-100%)', 'translateX(100%)']
    const animation = (band.current as unknown as HTMLElement).animate(
      { transform: direction === ShimmerDirection.LeftToRight ? sides : sides.reverse() },
      { duration, easing: 'cubic-bezier(0.65, 0, 0.35, 1)', iterations: Infinity },
    )
    // Counts from the start of the page's timeline and not from mounting. At 4000 ms, bands of
    // 1500 ms are all 1000 ms into their third sweep, whenever they appeared.
    animation.startTime = 0
    return () => animation.cancel()
  }, [direction, duration, isStill])

  const gradient = { backgroundImage: gradientOf(colors) } as ViewStyle
  return <View ref={band} style={[StyleSheet.absoluteFill, gradient, style]} />
}
