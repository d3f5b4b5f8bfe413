import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'

import { MINUTE_IN_MS } from '@/app-core/time/constants'
import { useTicks } from '@/app-core/time/useTicks'
import { FavoritesRow, type FavoritesRowProps } from '@/app-screens/favorites'
import { useGtfsNearestStops } from '@/app-screens/transit/queries/useGtfsNearestStops'
import { groupByRoute } from '@/app-screens/transit/rules/nearbyRoutes'
import { CardBoundary } from '@/design-system/states/CardBoundary'
import { ContentState, contentStateOf } from '@/design-system/states/contentState'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { Text } from '@/design-system/text/Text'
import { SheetFlatList } from '@/device/bottom-sheet'
import { st } from '@/locales'
import { MAP_STOP_MARKERS_MIN_VISIBLE_ZOOM } from '@/map/camera/mapConstants'
import { getRoundedRegion } from '@/map/camera/regions'
import { useMapRegionObserver } from '@/map/layout/useMapRegionObserver'

import { HomeSearchBar } from './HomeSearchBar'
import { NearbyRouteRow } from '../schedules/NearbyRouteRow'
import { SchedulesOutline } from '../schedules/SchedulesOutline'
import { SchedulesTitle } from '../schedules/SchedulesTitle'

const texts = st.screens.scheduleViewer
const consideredStops = 100

/** The home sheet where buses and trains matter as much as the rider's own places. */
export function BottomSheetSchedulesView(handlers: Omit<FavoritesRowProps, 'style'>) {
  const { region, zoomLevel, isPanning } = useMapRegionObserver()
  const isCloseEnough = zoomLevel >= MAP_STOP_MARKERS_MIN_VISIBLE_ZOOM
  const query = useGtfsNearestStops(
    { region: getRoundedRegion(region, 6), keepPreviousData: false },
    { enabled: isCloseEnough },
  )
  const { data: stops, isRefetching } = query
  const isLoading = contentStateOf(query) === ContentState.Loading
  const ticks = useTicks(MINUTE_IN_MS / 2, isCloseEnough)
  const routes = useMemo(
    () => groupByRoute(stops ?? [], consideredStops),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the minutes until a departure pass
    [stops, ticks],
  )
  const isBusy = isCloseEnough && (isLoading || isPanning)
  // Departures that were known go when they have left, and nobody may know of the next ones.
  const isUnknown = !stops || (query.isRefetchError && routes.length === 0)
  const isMissing = isCloseEnough && !isBusy && isUnknown
  const isFound = isCloseEnough && !isBusy && routes.length > 0

  const getTitle = () => {
    if (isBusy) return texts.updating()
    return isFound || isMissing ? texts.nearbyTransit() : texts.noNearbyTransitFound()
  }
  return (
    <SheetFlatList
      data={isFound ? routes : []}
      keyExtractor={({ route }) => route.name}
      renderItem={({ item }) => (
        <CardBoundary record={item}>
          <NearbyRouteRow {...item} />
        </CardBoundary>
      )}
      ListHeaderComponent={
        <View>
          <HomeSearchBar />
          <FavoritesRow {...handlers} style={styles.favorites} />
          <SchedulesTitle
            title={getTitle()}
            isCentered={!isBusy && !isFound && !isMissing}
            isRefreshing={isRefetching}
          />
        </View>
      }
      ListEmptyComponent={
        isBusy ? (
          <SchedulesOutline />
        ) : isMissing ? (
          <LoadedContent query={{ ...query, data: undefined }} />
        ) : (
          <Text textCenter ph16>
            {isCloseEnough ? texts.moveTheMapToFindOptions() : texts.zoomInForMoreOptions()}
          </Text>
        )
      }
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  favorites: { marginVertical: 8 },
})
