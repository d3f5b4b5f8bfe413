import { StyleSheet, View } from 'react-native'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'

import { useFavorites } from '@/app-screens/favorites/queries/FavoritesProvider'
import { getFavoriteLabel } from '@/app-screens/favorites/rules/favoriteLists'
import { FavoritesHelper } from '@/app-screens/favorites/rules/FavoritesHelper'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { SheetFlatList } from '@/device/bottom-sheet'
import { st } from '@/locales'

import { FavoriteRowsOutline } from './FavoriteRowsOutline'
import { HomeFavIconAction } from './HomeFavIconAction'
import { HomeSearchBar } from './HomeSearchBar'

type Props = {
  onFavoriteLocationPress: (favorite: FavoriteLocation) => void
  onAddFavoritePress: (type: FavoriteLocationType) => void
}

/** The home sheet: where to go, and the places where the rider goes often. */
export function HomeFavouriteActions({ onFavoriteLocationPress, onAddFavoritePress }: Props) {
  const { sortedFavorites, areKnown, query } = useFavorites()
  const missingTypes = FavoritesHelper.getMissingPrimaryFavoriteTypes(sortedFavorites)

  const addAction = (type: FavoriteLocationType, title: string) => (
    <HomeFavIconAction
      key={type}
      id={`add-favorite-${type}`}
      title={title}
      icon={FavoritesHelper.getActionDetails(type)?.icon}
      onPress={() => onAddFavoritePress(type)}
    />
  )
  return (
    <SheetFlatList
      data={sortedFavorites}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <HomeFavIconAction
          id={item.id}
          title={getFavoriteLabel(item)}
          subtitle={item.address}
          accessibilityHint={st.components.homeFavIconAction.accessibilityHint()}
          icon={FavoritesHelper.mapFavoriteTypeToIcon(item.type)}
          onPress={() => onFavoriteLocationPress(item)}
        />
      )}
      ListHeaderComponent={
        <View>
          <HomeSearchBar />
          {areKnown &&
            missingTypes.map((type) =>
              addAction(type, FavoritesHelper.getActionDetails(type)!.title),
            )}
        </View>
      }
      ListEmptyComponent={
        areKnown ? null : <LoadedContent query={query} placeholder={<FavoriteRowsOutline />} />
      }
      ListFooterComponent={
        areKnown
          ? addAction(
              FavoriteLocationType.Other,
              st.components.homeCardWrapper.addFavoriteLocation(),
            )
          : null
      }
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    />
  )
}

const styles = StyleSheet.create({ list: { flex: 1 } })
