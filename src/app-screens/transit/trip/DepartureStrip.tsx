import { ScrollView, StyleSheet } from 'react-native'

import type { RealtimeTripUpdate } from '@quillon/gtfs-client/schemas'

import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { RealtimeTripText } from '@/design-system/realtime/RealtimeTripText'
import { insetFocusRing } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { getDepartsIn } from '../rules/nearbyRoutes'

type Props = {
  departures: readonly RealtimeTripUpdate[]
  shownTripId: string
  onPick: (tripId: string) => void
}

/** "Now", "4 min": the next departures from a stop, of which one is shown. */
export function DepartureStrip({ departures, shownTripId, onPick }: Props) {
  if (departures.length === 0) return null
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {departures.map((departure) => (
        <Departure
          key={departure.tripId}
          departure={departure}
          isShown={departure.tripId === shownTripId}
          onPress={() => onPick(departure.tripId)}
        />
      ))}
    </ScrollView>
  )
}

type DepartureProps = { departure: RealtimeTripUpdate; isShown: boolean; onPress: () => void }

function Departure({ departure, isShown, onPress }: DepartureProps) {
  const { isRealtime, delay } = departure
  const minutes = getDepartsIn(departure)
  return (
    <HapticPressable
      accessibilityRole="tab"
      aria-selected={isShown}
      onPress={onPress}
      style={[styles.departure, isShown && styles.shown]}
    >
      <RealtimeTripText
        isRealtime={isRealtime}
        delay={delay}
        applyRealtimeColorToText={false}
        textCenter
      >
        {minutes
          ? st.screens.scheduleViewer.departureEtaMinutes({ minutes })
          : st.components.requestCard.dropoffEtaNow()}
      </RealtimeTripText>
    </HapticPressable>
  )
}

const styles = StyleSheet.create({
  strip: { gap: 8, paddingHorizontal: 16 },
  departure: {
    minWidth: 70,
    minHeight: 48,
    justifyContent: 'center',
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ThemeColors.borderPrimary,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...insetFocusRing,
  },
  shown: {
    borderColor: ThemeColors.backgroundSecondary,
    backgroundColor: ThemeColors.backgroundSecondary,
  },
})
