import Animated, {
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated'

import type { FollowingViewProps, LiveNumberModule } from './types'

export const useLiveNumber: LiveNumberModule['useLiveNumber'] = useSharedValue

export function FollowingView({ number, follow, style, ...rest }: FollowingViewProps) {
  const value = number as SharedValue<number>
  const place = useAnimatedStyle(
    () => ({ transform: [{ translateY: follow(value.get()) }] }),
    [value, follow],
  )
  return <Animated.View {...rest} style={[style, place]} />
}
