import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import type { SectionListProps } from 'react-native'

import { LargeTitleFlatListHeader } from './LargeTitleFlatListHeader'
import type { LargeTitleListChrome } from './LargeTitleScrollFlatList'
import { LargeTitleScrollWrapper } from './LargeTitleScrollWrapper'
import { screenStyles } from './screenStyles'
import { useLargeTitleScrollView } from './useLargeTitleScrollView'
import { ScrollingSectionList } from '../motion/scrolling'

export type LargeTitleScrollSectionListProps<Item, Section> = Omit<
  LargeTitleListChrome,
  'onDismiss'
> &
  Omit<SectionListProps<Item, Section>, 'style' | 'onScroll' | 'ListHeaderComponent'> & {
    /** Shows the title nowhere. */
    hideTitle?: boolean
  }

/** A screen that is one list in sections under a large title. */
export const LargeTitleScrollSectionList = observer(function LargeTitleScrollSectionList<
  Item,
  Section,
>({
  title,
  isDismissible,
  showCloseButton,
  isLoading,
  useCollapsedHeader = false,
  disableTopSafeArea,
  hideTitle = false,
  style,
  largeTitleStyle,
  ListHeaderComponent,
  ...list
}: LargeTitleScrollSectionListProps<Item, Section>) {
  const { scrollHandler, handleSetLargeTitleHeight, canDismiss, passed } =
    useLargeTitleScrollView(isDismissible)
  return (
    <LargeTitleScrollWrapper
      title={title}
      showCloseButton={showCloseButton}
      isLoading={isLoading}
      useCollapsedHeader={useCollapsedHeader}
      disableTopSafeArea={disableTopSafeArea}
      hideTitle={hideTitle}
      passed={passed}
      canDismiss={canDismiss}
      style={[screenStyles.plainScreen, style]}
    >
      <ScrollingSectionList
        {...list}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        style={screenStyles.body}
        ListHeaderComponent={
          <LargeTitleFlatListHeader
            title={title}
            isLoading={isLoading}
            handleSetLargeTitleHeight={handleSetLargeTitleHeight}
            hideLargeTitle={useCollapsedHeader || hideTitle}
            largeTitleStyle={largeTitleStyle}
            additionalHeader={ListHeaderComponent}
          />
        }
      />
    </LargeTitleScrollWrapper>
  )
}) as <Item, Section>(props: LargeTitleScrollSectionListProps<Item, Section>) => ReactNode
