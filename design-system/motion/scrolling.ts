import { useState } from 'react'
import { SectionList } from 'react-native'
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import type {
  FlatListType,
  ScrollHandler,
  ScrollViewType,
  SectionListType,
  UseScrolledPast,
} from './scrolling.types'

/** Scrolling containers that take the handler below. */
export const ScrollingView = Animated.ScrollView as unknown as ScrollViewType
export const ScrollingFlatList = Animated.FlatList as unknown as FlatListType
export const ScrollingSectionList = Animated.createAnimatedComponent(
  SectionList,
) as unknown as SectionListType

export const useScrolledPast: UseScrolledPast = (height) => {
  const offset = useSharedValue(0)
  const [passed, setPassed] = useState(false)
  const scrollHandler = useAnimatedScrollHandler((event) => offset.set(event.contentOffset.y))

  useAnimatedReaction(
    () => offset.get(),
    (position) => {
      if (position > height && !passed) scheduleOnRN(setPassed, true)
      else if (position < height && passed) scheduleOnRN(setPassed, false)
    },
    [height, passed],
  )
  return { scrollHandler: scrollHandler as unknown as ScrollHandler, passed }
}
