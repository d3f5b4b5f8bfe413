import type { DependencyList, ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { SheetScrollView } from '@/device/bottom-sheet'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'

/** Of the window. The map stays in sight, however large the texts are. */
const highest = 0.6

/** Gives the shared sheet the height of what it holds, which no finger changes. */
export function useTripSheet(topOfSheetContent: ReactNode, dependencies: DependencyList = []) {
  const { height } = useWindowDimensions()
  useLayoutBottomSheet(
    {
      topOfSheetContent,
      HandleComponent: null,
      enableDynamicSizing: true,
      maxDynamicContentSize: height * highest,
      enableHandlePanningGesture: false,
      enableContentPanningGesture: false,
      enablePanDownToClose: false,
      enableOverDrag: false,
    },
    [height, ...dependencies],
  )
}

type Props = {
  /** Hears how high the sheet stands. */
  onHeight?: (height: number) => void
  isPadded?: boolean
  children: ReactNode
}

export function TripSheet({ onHeight, isPadded = false, children }: Props) {
  const { bottom } = useSafeAreaInsetsWithDefault({ bottom: 16 })
  const limit = useWindowDimensions().height * highest
  return (
    <SheetScrollView>
      <View
        onLayout={({ nativeEvent }) => onHeight?.(Math.min(nativeEvent.layout.height, limit))}
        style={[styles.content, isPadded && styles.padded, { paddingBottom: bottom }]}
      >
        {children}
      </View>
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: 16 },
  padded: { paddingHorizontal: 16 },
})
