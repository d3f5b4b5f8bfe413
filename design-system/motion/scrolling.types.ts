import type { ComponentType, Ref } from 'react'
import type {
  FlatList,
  FlatListProps,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  ScrollViewProps,
  SectionListProps,
} from 'react-native'

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

/** Tells when scrolling has passed `height`. The script thread hears of the crossing only. */
export type UseScrolledPast = (height: number) => {
  scrollHandler: ScrollHandler
  passed: boolean
}

export type ScrollViewType = ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>
export type FlatListType = <Item>(
  props: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> },
) => React.ReactNode
export type SectionListType = <Item, Section>(
  props: SectionListProps<Item, Section>,
) => React.ReactNode
