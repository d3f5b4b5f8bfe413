/*
 * Binds the large-title screen to a scrolling section list, on a style without a background
 * colour.
 */
import type { ReactNode } from 'react'
import type { SectionListProps } from 'react-native'

import { asLargeTitleScreen, type LargeTitleListChrome } from './asLargeTitleScreen'
import { screenStyles } from './screenStyles'
import { ScrollingSectionList } from '../motion/scrolling'

/**
 * `style` and `ListHeaderComponent` take the screen's meaning instead of the list's, and
 * `onScroll` is left out because the screen sets its own.
 */
export type LargeTitleScrollSectionListProps<Item, Section> = Omit<
  LargeTitleListChrome,
  'onDismiss'
> &
  Omit<SectionListProps<Item, Section>, 'style' | 'onScroll' | 'ListHeaderComponent'>

/** A screen that is one list in sections under a large title. */
export const LargeTitleScrollSectionList = asLargeTitleScreen(
  ScrollingSectionList,
  screenStyles.plainScreen,
) as <Item, Section>(props: LargeTitleScrollSectionListProps<Item, Section>) => ReactNode
