import { useState } from 'react'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'

import { routeBack } from '@/app-core/routing/navigation'
import { useFavorites } from '@/app-screens/favorites/queries/FavoritesProvider'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { LoadedContent } from '@/design-system/states/LoadedContent'

import { usePersistentFavorite } from './usePersistentFavorite'
import { PointOfInterestType } from '../selection/pointSelection'
import { useShownPoint } from '../selection/useShownPoint'
import { readFavorite } from '../view/planTripWith'
import { PointOfInterestShimmer } from '../view/PointOfInterestShimmer'
import { PointOfInterestView } from '../view/PointOfInterestView'
import { PointSheet, usePointSheet } from '../view/PointSheet'
import { ToggleFavouriteListItemButton } from '../view/ToggleFavouriteListItemButton'
import { useFavoritePin } from '../view/useFavoritePin'

/** A favourite place of the rider. */
export function PointOfInterestFavoriteScreen({ id }: { id: string }) {
  usePointSheet()
  return (
    <PointSheet type={PointOfInterestType.Favorite}>
      <Favorite key={id} id={id} />
    </PointSheet>
  )
}

function Favorite({ id }: { id: string }) {
  const { areKnown, query } = useFavorites()
  const favorite = usePersistentFavorite(id)
  const isUnknown = areKnown && !favorite
  useFocusCallback(() => {
    if (isUnknown) routeBack()
  }, [isUnknown])

  return (
    <LoadedContent
      isInset
      query={{ ...query, data: favorite }}
      placeholder={<PointOfInterestShimmer />}
    >
      {(known) => <FavoriteDetails {...known} />}
    </LoadedContent>
  )
}

function FavoriteDetails(favorite: FavoriteLocation) {
  const { id, name, address, location } = favorite
  const place = readFavorite(favorite)
  /** The same place gets another id when the rider takes it away and adds it again. */
  const [favoriteId, setFavoriteId] = useState(id)
  const showPin = useFavoritePin(location)
  useShownPoint(location.coordinates, { objectId: id, type: PointOfInterestType.Favorite })

  return (
    <PointOfInterestView name={name || place.address} description={name && address} place={place}>
      <ToggleFavouriteListItemButton
        location={location}
        address={address}
        favoriteId={favoriteId}
        onFavoriteChange={showPin}
        onFavoriteAddComplete={(added) => setFavoriteId(added.id)}
      />
    </PointOfInterestView>
  )
}
