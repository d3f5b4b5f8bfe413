import { useState } from 'react'
import { FlatList, ScrollView, SectionList } from 'react-native'

import type {
  FlatListType,
  ScrollViewType,
  SectionListType,
  UseScrolledPast,
} from './scrolling.types'

export const ScrollingView = ScrollView as unknown as ScrollViewType
export const ScrollingFlatList = FlatList as unknown as FlatListType
export const ScrollingSectionList = SectionList as unknown as SectionListType

export const useScrolledPast: UseScrolledPast = (height) => {
  const [passed, setPassed] = useState(false)
  return {
    passed,
    scrollHandler({ nativeEvent }) {
      const position = nativeEvent.contentOffset.y
      if (position !== height) setPassed(position > height)
    },
  }
}
