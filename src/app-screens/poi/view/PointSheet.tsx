/*
 * Sets up the layout's bottom sheet for a place and fills it with the map and scrolling content. A
 * screen uses the two together: usePointSheet to shape and move the sheet, PointSheet to render
 * what belongs in it.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { BackButton } from '@/design-system/headers/BackButton'
import { ShimmerAnimationStateProvider } from '@/design-system/shimmer/ShimmerAnimationState'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { SheetScrollView } from '@/device/bottom-sheet'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'

import { PointMap } from '../selection/PointMap'
import type { PointOfInterestType } from '../selection/pointSelection'

/** Gives the shared sheet the shape that a place has, and tells between which points it moves. */
export const usePointSheet = (onMove?: (toIndex: number) => void) =>
  useLayoutBottomSheet({
    topOfSheetContent: <BackButton />,
    HandleComponent: null,
    snapPoints: ['45%', '85%'],
    backgroundStyle: { backgroundColor: ThemeColors.backgroundSecondary },
    // Told when a move begins, the content can change along with the sheet and not after it. The
    // same index may come again once the position has changed, so onMove has to bear repeats.
    onAnimate: (_fromIndex, toIndex) => onMove?.(toIndex),
    onChangePosition: onMove,
  })

/** The sheet about a place on the map. */
export function PointSheet({
  type,
  children,
}: {
  type?: PointOfInterestType
  children: ReactNode
}) {
  return (
    <>
      <PointMap type={type} />
      <SheetScrollView nestedScrollEnabled contentContainerStyle={styles.content}>
        <ShimmerAnimationStateProvider>{children}</ShimmerAnimationStateProvider>
      </SheetScrollView>
    </>
  )
}

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingHorizontal: 16 } })
