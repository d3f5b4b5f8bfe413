import { useRoute } from 'expo-router'
import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

import { useScrolledPast } from '../motion/scrolling'

/** About one line of the large title. */
const usualTitleHeight = 28

type Route = ReturnType<typeof useRoute>
export type IsDismissible = boolean | ((route: Route) => boolean)

/** Tells when the large title has been scrolled out of view, and whether the screen can be left. */
export function useLargeTitleScrollView(isDismissible?: IsDismissible) {
  const route = useRoute()
  const [titleHeight, setTitleHeight] = useState(usualTitleHeight)
  const handleSetLargeTitleHeight = useCallback(
    (event: LayoutChangeEvent) => setTitleHeight(event.nativeEvent.layout.height),
    [],
  )
  return {
    ...useScrolledPast(titleHeight),
    handleSetLargeTitleHeight,
    canDismiss: typeof isDismissible === 'function' ? isDismissible(route) : Boolean(isDismissible),
  }
}
