import { useContext, useId } from 'react'
import { Pressable, type GestureResponderEvent } from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

import { blendingTime, dimmingTime, pressedOpacity, type PressAreaProps } from './pressArea.types'
import { isStrayTap } from './strayTap'
import { TapGroupContext } from './TapGroup'
import { InFrontContext } from '../accessibility/InFrontContext'

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

export function PressArea({
  style,
  isDisabled,
  isBusy,
  colors,
  onPress,
  onPressIn,
  onPressOut,
  ...rest
}: PressAreaProps) {
  const ownId = useId()
  const target = useContext(TapGroupContext) ?? ownId
  const isInFront = useContext(InFrontContext)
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

  /** Tests and screen readers press without a place. */
  const isStray = (event?: GestureResponderEvent) =>
    isStrayTap(target, event?.nativeEvent?.pageX, event?.nativeEvent?.pageY)

  return (
    <AnimatedPressable
      {...rest}
      aria-busy={isBusy}
      disabled={isDisabled || isBusy}
      // A tap on a busy button is noted as well, since the next tap may hit what has replaced it.
      onTouchEnd={isBusy ? isStray : undefined}
      onPress={(event) => {
        if (isInFront && !isStray(event)) onPress?.(event)
      }}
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
