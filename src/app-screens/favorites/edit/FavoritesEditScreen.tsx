import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { z } from 'zod'

import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'
import { buildPoint } from '@quillon/geometry/geoJson'

import {
  FavoritesEditState,
  type FavoritesEditParamSchema,
  type NewFavoriteParamSchema,
} from '@/app-core/routing/accountRoutes'
import { routeBack } from '@/app-core/routing/navigation'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { FavoriteForm } from './FavoriteForm'
import { useFavorites } from '../queries/FavoritesProvider'
import { newFavoritePlaceQuery } from '../queries/newFavoritePlace'

type Props = z.output<typeof FavoritesEditParamSchema>

const texts = st.screens.favorites
const { Home, Work } = FavoriteLocationType

/** Names a new favourite place, or changes one. */
export const FavoritesEditScreen = (props: Props) => (
  <LargeTitleScrollView title={texts.editTitle()} isDismissible showCloseButton useCollapsedHeader>
    {props.mode === FavoritesEditState.New ? (
      <NewFavorite {...props} />
    ) : (
      <StoredFavorite id={props.favoriteId} />
    )}
  </LargeTitleScrollView>
)

const titles: Partial<Record<FavoriteLocationType, () => string>> = {
  [Home]: texts.homeTitle,
  [Work]: texts.workTitle,
}

function NewFavorite({
  type,
  longitude,
  latitude,
  returnTo,
}: z.output<typeof NewFavoriteParamSchema>) {
  const location = buildPoint(longitude, latitude)
  return (
    <LoadedContent query={useQuery(newFavoritePlaceQuery({ longitude, latitude }))}>
      {({ address, name }) => (
        <FavoriteForm
          start={{ type, name: titles[type]?.() ?? (name || address), address, location }}
          placeName={name}
          returnTo={returnTo}
        />
      )}
    </LoadedContent>
  )
}

function StoredFavorite({ id }: { id: string }) {
  const { findById, areKnown, query } = useFavorites()
  // What happens to the favourite meanwhile doesn't touch what the rider is writing.
  const [start, setStart] = useState(() => findById(id))
  const found = findById(id)
  if (!start && found) setStart(found)

  const isUnknown = areKnown && !found && !start
  useFocusCallback(() => {
    if (isUnknown) routeBack()
  }, [isUnknown])
  return (
    <LoadedContent query={{ ...query, data: start }}>
      {(favorite) => <FavoriteForm start={favorite} />}
    </LoadedContent>
  )
}
