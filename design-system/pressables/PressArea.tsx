import { Pressable, type GestureResponderEvent } from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

import { blendingTime, dimmingTime, pressedOpacity, type PressAreaProps } from './pressArea.types'

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

export function PressArea({
  style,
  isDisabled,
  isBusy,
  colors,
  onPressIn,
  onPressOut,
  ...rest
}: PressAreaProps) {
  const pressed = useSharedValue(0)
  const [atRest, whilePressed] = colors ?? []
  const look = useAnimatedStyle(
    () =>
      atRest && whilePressed
        ? { backgroundColor: interpolateColor(pressed.get(), [0, 1], [atRest, whilePressed]) }
        : { opacity: 1 - pressed.get() * (1 - pressedOpacity) },
    [atRest, whilePressed],
  )
  const duration = colors ? blendingTime : dimmingTime

  return (
    <AnimatedPressable
      {...rest}
      aria-busy={isBusy}
      disabled={isDisabled || isBusy}
      onPressIn={(event: GestureResponderEvent) => {
        pressed.set(withTiming(1, { duration }))
        onPressIn?.(event)
      }}
      onPressOut={(event: GestureResponderEvent) => {
        pressed.set(withTiming(0, { duration }))
        onPressOut?.(event)
      }}
      style={[style, look]}
    />
  )
}
