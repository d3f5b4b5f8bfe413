import type { z } from 'zod'

import {
  FavoritesEditState,
  type FavoritesSetLocationParamSchema,
} from '@/app-core/routing/accountRoutes'
import { routeBack, routeTo } from '@/app-core/routing/navigation'
import { LocationSelectorView } from '@/app-screens/search'
import type { LocatedPlace } from '@/app-screens/search/queries/locateWithAddress'
import { useModalEntry } from '@/design-system/fields/useModalEntry'
import { st } from '@/locales'

import { PlaceCallbackRegistry } from '../edit/PlaceCallbackRegistry'
import { keepChosenPlace } from '../queries/newFavoritePlace'

type Props = z.output<typeof FavoritesSetLocationParamSchema>

/** Finds the place of a favourite: for the editor that asks for it, or to begin a new favourite. */
export const FavoritesSetLocationScreen = ({ callbackId, ...favorite }: Props) =>
  callbackId ? <ForEditor callbackId={callbackId} /> : <ForNewFavorite {...favorite} />

const Selector = (props: { onLocationSelected: (place: LocatedPlace) => void }) => (
  <LocationSelectorView {...props} title={st.screens.favorites.setFavoriteLocationTitle()} />
)

function ForEditor({ callbackId }: { callbackId: string }) {
  const takePlace = useModalEntry(PlaceCallbackRegistry, callbackId)
  return takePlace ? (
    <Selector
      onLocationSelected={(place) => {
        PlaceCallbackRegistry.execute(callbackId, place)
        routeBack()
      }}
    />
  ) : null
}

const ForNewFavorite = ({ type, returnTo }: Omit<Props, 'callbackId'>) => (
  <Selector
    onLocationSelected={(place) => {
      const [longitude, latitude] = place.location.coordinates
      keepChosenPlace({ longitude, latitude }, place)
      routeTo('FavoritesEdit', {
        params: { mode: FavoritesEditState.New, type, returnTo, longitude, latitude },
      })
    }}
  />
)
