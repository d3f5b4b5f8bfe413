/*
 * Turns a list component into a full screen with a fixed header row, a large title that scrolls
 * with the rows, and an optional footer. The screen's own props are picked out, and what remains
 * goes to the list. The title sits in the list's head and reports its height to
 * `useLargeTitleScrollView`, whose scroll handler goes to the list and whose `passed` goes to the
 * header row.
 */
import { observer } from 'mobx-react-lite'
import { useMemo, type ComponentType, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { LargeTitleFlatListHeader } from './LargeTitleFlatListHeader'
import {
  LargeTitleScrollWrapper,
  type LargeTitleScrollWrapperProps,
} from './LargeTitleScrollWrapper'
import { screenStyles } from './screenStyles'
import { useLargeTitleScrollView, type IsDismissible } from './useLargeTitleScrollView'
import { useScreenEnd } from './useScreenEnd'
import { withBoundary, type DrawRow } from '../states/CardBoundary'

export type LargeTitleListChrome = Pick<
  LargeTitleScrollWrapperProps,
  | 'title'
  | 'showCloseButton'
  | 'onDismiss'
  | 'isLoading'
  | 'useCollapsedHeader'
  | 'disableTopSafeArea'
  | 'hideTitle'
  | 'footer'
  | 'style'
> & {
  isDismissible?: IsDismissible
  largeTitleStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  /**
   * An element rather than a component, as it is placed as it stands beneath the large title.
   */
  ListHeaderComponent?: ReactNode
}
/**
 * `never` as the row's type accepts a `renderItem` for whatever item a list has.
 */
type Rows = { renderItem?: ((row: never) => ReactNode) | null }

/** Makes a screen of a list: its head is the large title, above whatever head the list is given. */
export const asLargeTitleScreen = (List: ComponentType<never>, screen: ViewStyle) => {
  // The props are put together here without knowing the item type, so the list is treated as
  // taking a plain object. Callers cast the result back to a generic signature.
  const ScrollingList = List as ComponentType<object>
  // Each call makes a new component type, so call this once per list at module level. Called
  // during a render, it would mount the whole list anew each time.
  return observer(function LargeTitleList({
    title,
    isDismissible,
    showCloseButton,
    onDismiss,
    isLoading,
    useCollapsedHeader = false,
    disableTopSafeArea,
    hideTitle = false,
    footer,
    style,
    largeTitleStyle,
    contentContainerStyle,
    ListHeaderComponent,
    renderItem,
    ...list
  }: LargeTitleListChrome & Rows) {
    // Keeps the wrapped function the same while the caller's `renderItem` is the same, as a list
    // draws its rows again when that function changes. An inline `renderItem` undoes this.
    const drawRow = useMemo(() => withBoundary(renderItem as DrawRow), [renderItem])
    const { scrollHandler, handleSetLargeTitleHeight, canDismiss, passed } =
      useLargeTitleScrollView(isDismissible)
    const end = useScreenEnd(footer)
    // Order matters: what stands before `...list` is a default that the caller can change, and
    // what follows it can't be overridden.
    const listProps = {
      // Of all platforms only iOS would hold the heads of sections in place, above passing rows.
      stickySectionHeadersEnabled: false,
      ...list,
      renderItem: drawRow,
      onScroll: scrollHandler,
      scrollEventThrottle: 16,
      style: screenStyles.body,
      contentContainerStyle: [screenStyles.content, end, contentContainerStyle],
      ListHeaderComponent: (
        <LargeTitleFlatListHeader
          title={title}
          isLoading={isLoading}
          handleSetLargeTitleHeight={handleSetLargeTitleHeight}
          hideLargeTitle={useCollapsedHeader || hideTitle}
          largeTitleStyle={largeTitleStyle}
          additionalHeader={ListHeaderComponent}
        />
      ),
    }
    return (
      <LargeTitleScrollWrapper
        title={title}
        showCloseButton={showCloseButton}
        onDismiss={onDismiss}
        isLoading={isLoading}
        useCollapsedHeader={useCollapsedHeader}
        disableTopSafeArea={disableTopSafeArea}
        hideTitle={hideTitle}
        footer={footer}
        passed={passed}
        canDismiss={canDismiss}
        style={[screen, style]}
      >
        <ScrollingList {...listProps} />
      </LargeTitleScrollWrapper>
    )
  })
}
