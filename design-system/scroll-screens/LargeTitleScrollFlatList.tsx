import { observer } from 'mobx-react-lite'
import type { ReactNode, Ref } from 'react'
import type { FlatList, FlatListProps, StyleProp, ViewStyle } from 'react-native'

import { LargeTitleFlatListHeader } from './LargeTitleFlatListHeader'
import {
  LargeTitleScrollWrapper,
  type LargeTitleScrollWrapperProps,
} from './LargeTitleScrollWrapper'
import { screenStyles } from './screenStyles'
import { useLargeTitleScrollView, type IsDismissible } from './useLargeTitleScrollView'
import { ScrollingFlatList } from '../motion/scrolling'

export type LargeTitleListChrome = Pick<
  LargeTitleScrollWrapperProps,
  | 'title'
  | 'showCloseButton'
  | 'onDismiss'
  | 'isLoading'
  | 'useCollapsedHeader'
  | 'disableTopSafeArea'
  | 'style'
> & {
  isDismissible?: IsDismissible
  largeTitleStyle?: StyleProp<ViewStyle>
  ListHeaderComponent?: ReactNode
}

export type LargeTitleScrollFlatListProps<Item> = LargeTitleListChrome &
  Omit<FlatListProps<Item>, 'style' | 'onScroll' | 'ListHeaderComponent'> & {
    ref?: Ref<FlatList<Item>>
  }

/** A screen that is one list under a large title. */
export const LargeTitleScrollFlatList = observer(function LargeTitleScrollFlatList<Item>({
  title,
  isDismissible,
  showCloseButton,
  onDismiss,
  isLoading,
  useCollapsedHeader = false,
  disableTopSafeArea,
  style,
  largeTitleStyle,
  ListHeaderComponent,
  ...list
}: LargeTitleScrollFlatListProps<Item>) {
  const { scrollHandler, handleSetLargeTitleHeight, canDismiss, passed } =
    useLargeTitleScrollView(isDismissible)
  return (
    <LargeTitleScrollWrapper
      title={title}
      showCloseButton={showCloseButton}
      onDismiss={onDismiss}
      isLoading={isLoading}
      useCollapsedHeader={useCollapsedHeader}
      disableTopSafeArea={disableTopSafeArea}
      passed={passed}
      canDismiss={canDismiss}
      style={[screenStyles.screen, style]}
    >
      <ScrollingFlatList
        {...list}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        style={screenStyles.body}
        ListHeaderComponent={
          <LargeTitleFlatListHeader
            title={title}
            isLoading={isLoading}
            handleSetLargeTitleHeight={handleSetLargeTitleHeight}
            hideLargeTitle={useCollapsedHeader}
            largeTitleStyle={largeTitleStyle}
            additionalHeader={ListHeaderComponent}
          />
        }
      />
    </LargeTitleScrollWrapper>
  )
}) as <Item>(props: LargeTitleScrollFlatListProps<Item>) => ReactNode
