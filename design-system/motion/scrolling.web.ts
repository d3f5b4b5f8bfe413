import {
  createElement,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentType,
  type Ref,
} from 'react'
import { FlatList, ScrollView, SectionList } from 'react-native'

import type {
  FlatListType,
  ScrollViewType,
  SectionListType,
  UseScrolledPast,
} from './scrolling.types'
import { tabStops } from '../accessibility/tabStops'

type Scroller = { getScrollableNode: () => HTMLElement }
type ScrollerProps = {
  ref?: Ref<Scroller>
  onContentSizeChange?: (width: number, height: number) => void
}

/** Lets the keyboard scroll a container that holds nothing to tab to. */
const scrollsByKeyboard = (Container: ComponentType<ScrollerProps>) =>
  function KeyboardScroller({ ref, onContentSizeChange, ...rest }: ScrollerProps) {
    const scroller = useRef<Scroller>(null)
    useImperativeHandle(ref, () => scroller.current as Scroller)
    return createElement(Container, {
      ...rest,
      ref: scroller,
      onContentSizeChange(width, height) {
        const node = scroller.current?.getScrollableNode()
        if (node?.querySelector(tabStops)) node.removeAttribute('tabindex')
        else node?.setAttribute('tabindex', '0')
        onContentSizeChange?.(width, height)
      },
    })
  }

export const ScrollingView = scrollsByKeyboard(ScrollView as never) as unknown as ScrollViewType
export const ScrollingFlatList = scrollsByKeyboard(FlatList as never) as unknown as FlatListType
export const ScrollingSectionList = scrollsByKeyboard(
  SectionList as never,
) as unknown as SectionListType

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
