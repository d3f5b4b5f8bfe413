import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'

import { LoadedContent } from '@/design-system/states/LoadedContent'

import { FavoritePill } from './FavoritePill'
import { FavoritePillsOutline } from './FavoritePillsOutline'
import { useFavorites } from '../queries/FavoritesProvider'
import { getFavoriteLabel } from '../rules/favoriteLists'
import { FavoritesHelper } from '../rules/FavoritesHelper'

export type FavoritesRowProps = {
  style?: StyleProp<ViewStyle>
  onFavoritePress?: (favorite: FavoriteLocation) => void
  onAddFavoritePress?: (type: FavoriteLocationType) => void
}

/** The rider's favourite places side by side, between what adds more of them. */
export function FavoritesRow({ style, onFavoritePress, onAddFavoritePress }: FavoritesRowProps) {
  const { sortedFavorites, areKnown, query } = useFavorites()
  const missingTypes = FavoritesHelper.getMissingPrimaryFavoriteTypes(sortedFavorites)
  if (!areKnown) {
    return (
      <View style={style}>
        <LoadedContent query={query} placeholder={<FavoritePillsOutline />} />
      </View>
    )
  }

  const addPill = (type: FavoriteLocationType) => {
    const { title, icon } = FavoritesHelper.getActionDetails(type)!
    return (
      <FavoritePill
        key={type}
        id={`favorite-item-add-${type}`}
        label={title}
        icon={icon}
        onPress={() => onAddFavoritePress?.(type)}
      />
    )
  }
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={sortedFavorites}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <FavoritePill
          id={`favorite-item-${item.id}`}
          label={getFavoriteLabel(item)}
          icon={FavoritesHelper.mapFavoriteTypeToIcon(item.type)}
          onPress={() => onFavoritePress?.(item)}
        />
      )}
      ListHeaderComponent={missingTypes.length > 0 ? <>{missingTypes.map(addPill)}</> : null}
      ListHeaderComponentStyle={styles.end}
      ListFooterComponent={addPill(FavoriteLocationType.Other)}
      style={style}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 16 },
  end: { flexDirection: 'row', gap: 8 },
})
