import type { ComponentType, ReactNode, Ref } from 'react'
import type { ScrollView, ScrollViewProps, StyleProp, ViewProps, ViewStyle } from 'react-native'

import type { LiveNumber } from '../live-number/types'

/** Heights that a sheet rests at, the lowest first: points, or shares of the window such as "45%". */
export type SnapPoints = readonly (string | number)[]

export type SheetControl = {
  /** Throws for an index without a snap point. */
  snapToIndex: (index: number) => void
  /** Goes to any height, in points or as a share. */
  snapToPosition: (height: number | string) => void
  expand: () => void
  collapse: () => void
  close: () => void
}

export type SheetState = SheetControl & {
  animatedIndex: LiveNumber
  /** The sheet's top edge, in points from the top of the window. */
  animatedPosition: LiveNumber
}

export type SheetHandleProps = ViewProps
export type SheetScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> }
/** What the sheet hands to its footer goes on to `SheetFooter`; without that it is a part of the content. */
export type SheetFooterProps = ViewProps & { children?: ReactNode }

/**
 * A sheet that the finger moves over a screen. What moves with it, in it or beside it, does so without
 * any rendering.
 */
export type BottomSheetProps = {
  ref?: Ref<SheetControl>
  snapPoints?: SnapPoints
  /** The snap point to open at. */
  index?: number
  animateOnMount?: boolean
  /** Adds the height of the content (a `SheetView` or `SheetScrollView`) to the snap points. */
  enableDynamicSizing?: boolean
  maxDynamicContentSize?: number
  enableHandlePanningGesture?: boolean
  enableContentPanningGesture?: boolean
  enablePanDownToClose?: boolean
  enableOverDrag?: boolean
  /** How it makes room for the phone's keyboard; browsers do that by themselves. */
  keyboardBehavior?: 'extend' | 'fillParent' | 'interactive'
  keyboardBlurBehavior?: 'none' | 'restore'
  /** Kept at the sheet's top edge. */
  animatedPosition: LiveNumber
  animatedIndex?: LiveNumber
  /** Called when it rests at another snap point; -1 is closed. */
  onChange?: (index: number) => void
  onAnimate?: (fromIndex: number, toIndex: number, fromPosition: number, toPosition: number) => void
  handleComponent: ComponentType<SheetHandleProps>
  footerComponent?: ComponentType<never>
  style?: StyleProp<ViewStyle>
  backgroundStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}
