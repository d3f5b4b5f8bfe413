import type { DependencyList, ReactNode } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'

import { SheetScrollView } from '@/device/bottom-sheet'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'

/** Of the two rows of buttons over the map. */
const buttonsHeight = 136

/** The map stays in sight, however large the texts are, and its buttons apart, however low the window. */
function useHighest() {
  const { height } = useWindowDimensions()
  return Math.min(height * 0.6, height - buttonsHeight)
}

/** Gives the shared sheet the height of what it holds, which no finger changes. */
export function useTripSheet(topOfSheetContent: ReactNode, dependencies: DependencyList = []) {
  const highest = useHighest()
  useLayoutBottomSheet(
    {
      topOfSheetContent,
      HandleComponent: null,
      enableDynamicSizing: true,
      maxDynamicContentSize: highest,
      enableHandlePanningGesture: false,
      enableContentPanningGesture: false,
      enablePanDownToClose: false,
      enableOverDrag: false,
    },
    [highest, ...dependencies],
  )
}

type Props = {
  /** Hears how high the sheet stands. */
  onHeight?: (height: number) => void
  isPadded?: boolean
  children: ReactNode
}

export function TripSheet({ onHeight, isPadded = false, children }: Props) {
  const highest = useHighest()
  return (
    <SheetScrollView
      onContentSizeChange={(_width, height) => onHeight?.(Math.min(height, highest))}
      contentContainerStyle={[styles.content, isPadded && styles.padded]}
    >
      {children}
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: 16 },
  padded: { paddingHorizontal: 16 },
})
