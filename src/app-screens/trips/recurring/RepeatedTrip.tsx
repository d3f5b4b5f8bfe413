import { StyleSheet, View } from 'react-native'

import { RequestIntentType } from '@quillon/domain-logic/request'

import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import type { OnDemandLeg, TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { getRepeatedTs } from '../rules/newRecurrence'
import { TripLocation } from '../summary/TripLocation'

type Props = { journey: TimelineJourney; onDemandLeg: OnDemandLeg }

/** The ride that is to come again, with the time that the rider asked for: that is what repeats. */
export function RepeatedTrip({ journey, onDemandLeg }: Props) {
  const time = formatTimeAccordingToOrg({ value: getRepeatedTs(onDemandLeg) })
  return (
    <View style={styles.box}>
      <Text variant="bodyMedium">
        {onDemandLeg.intentType === RequestIntentType.ArriveBy
          ? st.components.rideOption.arriveAt({ time })
          : st.components.rideOptionsCardBody.pickupTimeAround({ pickupTime: time })}
      </Text>
      <TripLocation address={truncateAddress(journey.requestedStartAddress)} isOrigin />
      <TripLocation address={truncateAddress(journey.requestedEndAddress)} isOrigin={false} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: ThemeColors.backgroundPrimary },
})
