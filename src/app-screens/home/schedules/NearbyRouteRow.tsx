import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { routeTo } from '@/app-core/routing/navigation'
import type { NearbyTrip, RouteDetails } from '@/app-screens/transit/rules/nearbyRoutes'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { RouteTag } from '@/design-system/realtime/RouteTag'
import { Text } from '@/design-system/text/Text'
import { insetFocusRing } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { DepartureTimes } from './DepartureTimes'

/** A bus or train line with the next departures in each of its directions. */
export const NearbyRouteRow = memo(function NearbyRouteRow({ route, trips }: RouteDetails) {
  return (
    <View style={styles.route}>
      <RouteTag {...route} />
      {trips.map((trip) => (
        <TripLine key={trip.id} routeId={route.id} trip={trip} />
      ))}
    </View>
  )
})

function TripLine({ routeId, trip }: { routeId: string; trip: NearbyTrip }) {
  const { id, headsign, hasAlert, isRealtime, delay, departures } = trip
  const next = departures[0]
  return (
    <FocusPreservedHapticPressable
      id={`route-row-trip-${id}`}
      isDisabled={!next}
      onPress={() => {
        if (next)
          routeTo('RouteTrip', { params: { routeId, tripId: next.tripId, stopId: next.stopId } })
      }}
      style={styles.trip}
    >
      <View style={styles.headsign}>
        <Text flexShrink1>{headsign}</Text>
        {hasAlert && (
          <View aria-label={st.screens.scheduleViewer.alert.title()}>
            <GlyphIconWrapper
              icon="warning"
              size={16}
              color={ThemeColors.accentGrayPrimaryDisabled}
            />
          </View>
        )}
      </View>
      <View style={styles.times}>
        <DepartureTimes departures={departures} isRealtime={isRealtime} delay={delay} />
      </View>
    </FocusPreservedHapticPressable>
  )
}

const styles = StyleSheet.create({
  route: {
    paddingTop: 16,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
  },
  trip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 48,
    paddingVertical: 12,
    ...insetFocusRing,
  },
  headsign: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  times: { minWidth: 90 },
})
