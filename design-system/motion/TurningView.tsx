import { useEffect } from 'react'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'

import { useReducedMotion } from '@/device/reduced-motion'

import type { TurningViewProps } from './turningView.types'

/** Turns counter-clockwise for as long as it is shown, whatever else the app does. */
export function TurningView({ duration, style, ...rest }: TurningViewProps) {
  const isStill = useReducedMotion()
  const angle = useSharedValue(0)
  useEffect(() => {
    if (isStill) return
    angle.set(withRepeat(withTiming(-360, { duration, easing: Easing.linear }), -1))
    return () => cancelAnimation(angle)
  }, [angle, duration, isStill])
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }))
  return <Animated.View {...rest} style={[style, turned]} />
}
