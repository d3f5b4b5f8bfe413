/*
 * Looks the place up among the rider's favourites at each render, and lets the result decide on
 * the title, the icon and what a press does. A change is reported to the parent before the
 * platform has answered, and reported back if it fails. The button is busy from the first load of
 * the favourites until a change is done.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'
import type { Point } from '@quillon/geometry/geoJson'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { Logger } from '@/app-core/logging/Logger'
import { useFavorites } from '@/app-screens/favorites/queries/FavoritesProvider'
import { IconCircle } from '@/design-system/icons/IconCircle'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { useIsMounted } from '@/design-system/screen/useIsOpen'
import { Spinner } from '@/design-system/states/Spinner'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { toCoordinateText } from '../rules/coordinateText'

type Props = {
  location: Point
  address?: string | null
  addressName?: string | null
  /** The favourite that the screen is about. Elsewhere the place's texts tell which one it is. */
  favoriteId?: string
  /** Called at once, and again with the opposite when the change is refused. */
  onFavoriteChange?: (isFavorite: boolean) => void
  /**
   * Gets the record with its new id. A parent that passes favoriteId needs it to keep pointing at
   * the right favourite.
   */
  onFavoriteAddComplete?: (favorite: FavoriteLocation) => void
}

/** Keeps a place among the rider's favourites, or takes it from there. */
export function ToggleFavouriteListItemButton({
  location,
  favoriteId,
  onFavoriteChange,
  onFavoriteAddComplete,
  ...texts
}: Props) {
  const { addFavorite, deleteFavorite, isLoading, findById, findByAddressOrName } = useFavorites()
  const coordinates = toCoordinateText(...location.coordinates)
  const address = texts.address || coordinates
  // An empty or null name gives way to the address, so a favourite is not saved without a name.
  const name = texts.addressName || address
  // A place that was added before its address came is known by its coordinates.
  const favorite = favoriteId
    ? findById(favoriteId)
    : (findByAddressOrName(address, name) ?? findByAddressOrName(coordinates))
  // Shows the place as a favourite from the press on, before the new record can be found. Once the
  // request has ended, well or not, the lookup alone decides again.
  const [isAdding, setIsAdding] = useState(false)
  const isFavorite = Boolean(favorite) || isAdding
  const { isBusy: isChanging, run } = useSingleRun()
  // While the favourites load, finding none proves nothing: a press could then add a place that is
  // already among them.
  const isBusy = isLoading || isChanging || addFavorite.isPending || deleteFavorite.isPending
  const isOpen = useIsMounted()

  const add = async () => {
    onFavoriteChange?.(true)
    setIsAdding(true)
    try {
      const type = FavoriteLocationType.Other
      const added = await addFavorite.mutateAsync({ type, name, address, location })
      onFavoriteAddComplete?.(added)
    } catch (error) {
      Logger.error('Error while adding favorite location', { error })
      // After the screen has gone nothing is taken back, since its callback might change what
      // another screen now shows.
      if (isOpen()) onFavoriteChange?.(false)
    }
    setIsAdding(false)
  }
  // No flag like isAdding is needed here: the title stays the same until the favourite is no
  // longer found, and the spinner shows meanwhile.
  const remove = async (id: string) => {
    onFavoriteChange?.(false)
    try {
      await deleteFavorite.mutateAsync(id)
    } catch (error) {
      Logger.error('Error while removing favorite location', { error })
      if (isOpen()) onFavoriteChange?.(true)
    }
  }

  // The press goes by the favourite found and not by isFavorite, which is already true while an
  // added place has no id to remove.
  return (
    <ListItemButton
      title={isFavorite ? st.screens.stop.removeFromFavorites() : st.screens.stop.addToFavorites()}
      leftSlot={
        isBusy ? (
          <Spinner size={32} color={ThemeColors.accentBluePrimary} />
        ) : (
          <IconCircle
            icon={isFavorite ? 'minus' : 'plus'}
            size={32}
            backgroundColor={
              isFavorite ? ThemeColors.accentRedPrimary : ThemeColors.accentBluePrimary
            }
          />
        )
      }
      isBusy={isBusy}
      onPress={() => void run(() => (favorite ? remove(favorite.id) : add()))}
      buttonStyle={styles.button}
    />
  )
}

const styles = StyleSheet.create({ button: { borderRadius: 12 } })
