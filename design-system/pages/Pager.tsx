import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

export type PagerControl = { goTo: (page: number) => void }

type Props = Omit<ScrollViewProps, 'children'> & {
  ref?: Ref<PagerControl>
  pageCount: number
  /** Where it opens; it then keeps its page, also when it becomes wider. */
  startPage?: number
  onPageChange: (page: number) => void
  /** Draws a page as wide as given. */
  children: (page: number, width: number) => ReactNode
}

/** Pages beside one another, of which one is in sight. */
export function Pager({
  ref,
  pageCount,
  startPage = 0,
  onPageChange,
  children: renderPage,
  ...rest
}: Props) {
  const scroller = useRef<ScrollView>(null)
  const isStill = useReducedMotion()
  const [width, setWidth] = useState(0)
  const page = useRef(startPage)
  const drawnWidth = useRef(0)

  const scrollTo = (index: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: index * width, animated })
  useImperativeHandle(ref, () => ({ goTo: (index) => scrollTo(index, !isStill) }))

  return (
    <ScrollView
      {...rest}
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onContentSizeChange={(contentWidth) => {
        // Pages that only change their height would otherwise pull back the rider's finger.
        if (drawnWidth.current === contentWidth) return
        drawnWidth.current = contentWidth
        scrollTo(page.current, false)
      }}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        // Pages of another width are on their way, or a browser shows again what another screen has
        // covered, which says nothing about where the rider is.
        if (width === 0 || Math.abs(drawnWidth.current - width * pageCount) > 1) return
        const index = Math.round(contentOffset.x / width)
        if (index === page.current) return
        page.current = index
        onPageChange(index)
      }}
    >
      {width > 0 && Array.from({ length: pageCount }, (_, index) => renderPage(index, width))}
    </ScrollView>
  )
}
