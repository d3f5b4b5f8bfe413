import { Portal } from '@gorhom/portal'
import { observer } from 'mobx-react-lite'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import type { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { routeTo } from '@/app-core/routing/navigation'
import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { openPoint, planTripWith, readFavorite, useSelectPoint } from '@/app-screens/poi'
import { ScreenNameHint } from '@/design-system/accessibility/ScreenNameHint'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { st } from '@/locales'
import { HomeMap } from '@/map/layers/home/HomeMap'
import { BOTTOM_SHEET_EXTENDED_SNAP_POINTS, PortalHosts } from '@/map/layout/portalHosts'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'
import { useLayoutMap } from '@/map/layout/useLayoutMap'
import { useSetMapPin } from '@/map/pin/MapPinProvider'

import { HeaderActions } from './header/HeaderActions'
import { BottomSheetSchedulesView } from './sheet/BottomSheetSchedulesView'
import { HomeFavouriteActions } from './sheet/HomeFavouriteActions'
import { HomeSheetActions } from './strip/HomeSheetActions'

function planTripTo(favorite: FavoriteLocation) {
  AnalyticsHelper.track(EventName.SelectFavoriteLocation, { name: favorite.name })
  planTripWith(SearchLocationType.Destination, readFavorite(favorite))
}

const addFavorite = (type: FavoriteLocationType) =>
  routeTo('FavoritesSetLocation', { params: { type, returnTo: '/' } })

/** Where a signed-in rider starts: on the map, with the way to anywhere below it. */
export const HomeScreen = observer(function HomeScreen() {
  const areSchedulesShown = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderGtfsScheduleViewer)
  const setMapPin = useSetMapPin()
  const selectPoint = useSelectPoint(openPoint)

  useLayoutMap({ isNearbyTransitIndicatorShown: areSchedulesShown }, [areSchedulesShown])
  useLayoutBottomSheet({
    topOfSheetContent: <HomeSheetActions />,
    snapPoints: BOTTOM_SHEET_EXTENDED_SNAP_POINTS,
    index: 1,
  })
  useFocusCallback(() => setMapPin(), [setMapPin])

  return (
    <>
      <ScreenNameHint name={st.screens.home.title()} />
      <Portal hostName={PortalHosts.MapHeader}>
        <HeaderActions />
      </Portal>
      <HomeMap onPointSelected={(point) => point && selectPoint(point)} />
      {areSchedulesShown ? (
        <BottomSheetSchedulesView onFavoritePress={planTripTo} onAddFavoritePress={addFavorite} />
      ) : (
        <HomeFavouriteActions
          onFavoriteLocationPress={planTripTo}
          onAddFavoritePress={addFavorite}
        />
      )}
    </>
  )
})
