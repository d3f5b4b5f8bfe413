import { StyleSheet, View } from 'react-native'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'

import { FavoritesEditState } from '@/app-core/routing/accountRoutes'
import { routeTo } from '@/app-core/routing/navigation'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { IconCircle } from '@/design-system/icons/IconCircle'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { useFavorites } from '../queries/FavoritesProvider'
import { getFavoriteLabel, isBeingAdded } from '../rules/favoriteLists'
import { FavoritesHelper } from '../rules/FavoritesHelper'

/** The rider's favourite places, and the way to more of them. */
export function FavoritesListScreen() {
  const { sortedFavorites, areKnown, query } = useFavorites()
  const offered = [
    ...FavoritesHelper.getMissingPrimaryFavoriteTypes(sortedFavorites),
    FavoriteLocationType.Other,
  ]
  return (
    <LargeTitleScrollFlatList
      title={st.screens.favorites.title()}
      isDismissible
      showCloseButton
      largeTitleStyle={styles.title}
      data={sortedFavorites}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <FavoriteRow favorite={item} />}
      ListHeaderComponent={
        areKnown ? (
          <View style={styles.card}>
            {offered.map((type) => (
              <AddRow key={type} type={type} />
            ))}
          </View>
        ) : undefined
      }
      ListEmptyComponent={areKnown ? null : <LoadedContent query={query} />}
    />
  )
}

function AddRow({ type }: { type: FavoriteLocationType }) {
  const action = FavoritesHelper.getActionDetails(type)
  return action ? (
    <ListItemButton
      id={`favorite-item-add-${type}`}
      title={action.title}
      leftSlot={
        <IconCircle icon={action.icon} size={32} backgroundColor={ThemeColors.interactivePrimary} />
      }
      onPress={() => routeTo('FavoritesSetLocation', { params: { type } })}
    />
  ) : null
}

function FavoriteRow({ favorite }: { favorite: FavoriteLocation }) {
  const { id, type, name, address } = favorite
  const edit = () =>
    routeTo('FavoritesEdit', { params: { mode: FavoritesEditState.Edit, favoriteId: id } })
  return (
    <ListItemButton
      id={`favorite-item-${id}`}
      title={getFavoriteLabel(favorite)}
      subtitle={name ? address : undefined}
      leftSlot={<GlyphIconWrapper icon={FavoritesHelper.mapFavoriteTypeToIcon(type)} size={20} />}
      isBusy={isBeingAdded(favorite)}
      onPress={edit}
      buttonStyle={styles.row}
    />
  )
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  card: {
    marginTop: 16,
    marginHorizontal: 16,
    marginBottom: 8,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
    overflow: 'hidden',
  },
  row: { marginHorizontal: 16, backgroundColor: ThemeColors.backgroundSecondary },
})
