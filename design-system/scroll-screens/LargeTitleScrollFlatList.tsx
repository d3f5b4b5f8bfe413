/*
 * Binds the large-title screen to a scrolling flat list; the closing cast gives back the item type
 * that the wrapper erases.
 */
import type { ReactNode, Ref } from 'react'
import type { FlatList, FlatListProps } from 'react-native'

import { asLargeTitleScreen, type LargeTitleListChrome } from './asLargeTitleScreen'
import { screenStyles } from './screenStyles'
import { ScrollingFlatList } from '../motion/scrolling'

export type LargeTitleScrollFlatListProps<Item> = Omit<LargeTitleListChrome, 'hideTitle'> &
  Omit<FlatListProps<Item>, 'style' | 'onScroll' | 'ListHeaderComponent'> & {
    /**
     * Not picked out by the wrapper, so it travels with the remaining props to the list itself.
     */
    ref?: Ref<FlatList<Item>>
  }

/** A screen that is one list under a large title. */
export const LargeTitleScrollFlatList = asLargeTitleScreen(
  ScrollingFlatList,
  screenStyles.screen,
) as <Item>(props: LargeTitleScrollFlatListProps<Item>) => ReactNode
