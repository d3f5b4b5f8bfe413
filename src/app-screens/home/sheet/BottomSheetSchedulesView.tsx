import { StyleSheet } from 'react-native'

import { FavoritesRow, type FavoritesRowProps } from '@/app-screens/favorites'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { SheetScrollView } from '@/device/bottom-sheet'

import { HomeSearchBar } from './HomeSearchBar'

/** The home sheet where buses and trains matter as much as the rider's own places. */
export function BottomSheetSchedulesView(handlers: Omit<FavoritesRowProps, 'style'>) {
  const { bottom } = useSafeAreaInsetsWithDefault({ bottom: 24 })
  return (
    <SheetScrollView nestedScrollEnabled contentContainerStyle={{ paddingBottom: bottom }}>
      <HomeSearchBar />
      <FavoritesRow {...handlers} style={styles.favorites} />
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({ favorites: { marginVertical: 8 } })
