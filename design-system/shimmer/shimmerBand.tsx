/*
 * Moves a gradient across its shape on the native side. The clock is one animated number, and each
 * band multiplies it by its own measured width, so shapes of different widths can share it.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'

import {
  gradientOf,
  ShimmerDirection,
  type ShimmerBandType,
  type UseShimmerClock,
} from './shimmer.types'

/** Runs from -1 to 1 or back, where 0 is a band that covers its shape. */
export const useShimmerClock: UseShimmerClock = ({ direction, duration, isNeeded = true }) => {
  const start = direction === ShimmerDirection.LeftToRight ? -1 : 1
  const progress = useSharedValue(start)
  useEffect(() => {
    if (!isNeeded) return
    // A changed direction would otherwise begin from wherever the last sweep had stopped.
    progress.set(start)
    const sweep = withTiming(-start, { duration, easing: Easing.inOut(Easing.cubic) })
    // The -1 repeats it without end, and each round starts again at `start` instead of running
    // back.
    progress.set(withRepeat(sweep, -1))
    return () => cancelAnimation(progress)
  }, [progress, start, duration, isNeeded])
  return progress
}

export const ShimmerBand: ShimmerBandType = ({ clock, colors, style }) => {
  const width = useSharedValue(0)
  // At a width of 200, a clock at -0.5 shifts the band 100 points to the left.
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: (clock as SharedValue<number>).get() * width.get() }],
  }))
  return (
    <Animated.View
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width !== width.get()) width.set(layout.width)
      }}
      style={[
        StyleSheet.absoluteFill,
        { experimental_backgroundImage: gradientOf(colors) },
        style,
        position,
      ]}
    />
  )
}
