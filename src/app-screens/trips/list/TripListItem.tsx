import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RequestStatus } from '@quillon/domain-logic/request'
import { Time } from '@quillon/time/Time'

import { getTripAddress, truncateAddress } from '@/app-screens/plan-trip/rules/tripAddress'
import {
  getTripWindows,
  isTripRequest,
  type ListedTrip,
} from '@/app-screens/plan-trip/rules/tripTimes'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { TripArrivalText } from '../summary/TripArrivalText'

type Props = { trip: ListedTrip; onPress: () => void; style?: StyleProp<ViewStyle> }

/** A row of the trip list. */
export function TripListItem({ trip, onPress, style }: Props) {
  const { pickupWindow, dropoffWindow } = getTripWindows(trip)
  const { pickupAddress, dropoffAddress } = getTripAddress(trip)
  const nowTs = Time.getNowTs()
  const isUnderWay = pickupWindow.minTs <= nowTs && dropoffWindow.maxTs >= nowTs

  const getJourneyStatus = (cancelledTs?: number | null) => {
    if (cancelledTs) return RequestStatus.Cancelled
    return isUnderWay ? RequestStatus.InProgress : undefined
  }
  return (
    <FocusPreservedHapticPressable onPress={onPress} style={[styles.row, style]}>
      <TripArrivalText
        estimatedTime={pickupWindow}
        scheduledPickupTime={
          (isTripRequest(trip) ? trip.scheduledPickupTs : null) ?? pickupWindow.ts
        }
        showPickupDropoffWindows={isTripRequest(trip) ? trip.showPickupDropoffWindows : true}
        status={isTripRequest(trip) ? trip.status : getJourneyStatus(trip.cancelledTs)}
        originAddress={truncateAddress(pickupAddress)}
        destinationAddress={truncateAddress(dropoffAddress)}
        riderId={trip.riderId}
        style={styles.summary}
      />
      <View style={styles.chevron}>
        <GlyphIconWrapper icon="chevron-right" size={16} />
      </View>
    </FocusPreservedHapticPressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  summary: { flex: 1 },
  chevron: { flexShrink: 0 },
})
