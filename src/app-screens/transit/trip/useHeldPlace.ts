import { useRef } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

/** Keeps what the rider has pressed where it is, while rows come or go above it. */
export function useHeldPlace() {
  const scroller = useRef<ScrollView>(null)
  const position = useRef(0)
  const contentHeight = useRef(0)
  const isHeld = useRef(false)

  const scrollerProps = {
    ref: scroller,
    scrollEventThrottle: 16,
    onScroll({ nativeEvent }) {
      position.current = nativeEvent.contentOffset.y
    },
    onContentSizeChange(_width, height) {
      const y = position.current + height - contentHeight.current
      if (isHeld.current) scroller.current?.scrollTo({ y, animated: false })
      isHeld.current = false
      contentHeight.current = height
    },
  } satisfies ScrollViewProps & { ref: unknown }
  return { hold: () => void (isHeld.current = true), scrollerProps }
}
