import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { getTimestamp, getWindow } from '@/app-screens/booked-trips/rules/legTimes'
import type { OnDemandLeg, TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { getPickupTimeString } from '@/app-screens/plan-trip/rules/estimateHelpers'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { TripLocation } from '../summary/TripLocation'

type Props = { journey: TimelineJourney; onDemandLeg: OnDemandLeg }

const format = (ts: number) => formatTimeAccordingToOrg({ value: ts })

/** The ride that is to come again. */
export const RepeatedTrip = observer(function RepeatedTrip({ journey, onDemandLeg }: Props) {
  const pickupTs = getTimestamp('Pickup', onDemandLeg)
  const window = getWindow('Pickup', onDemandLeg)
  const service = ServiceStore.servicesMap.get(onDemandLeg.serviceId ?? '')
  return (
    <View style={styles.box}>
      <Text variant="bodyMedium">
        {getPickupTimeString(
          format(window?.min ?? pickupTs),
          format(window?.max ?? pickupTs),
          format(pickupTs),
          (service ?? onDemandLeg).showPickupDropoffWindows,
        )}
      </Text>
      <TripLocation address={truncateAddress(journey.requestedStartAddress)} isOrigin />
      <TripLocation address={truncateAddress(journey.requestedEndAddress)} isOrigin={false} />
    </View>
  )
})

const styles = StyleSheet.create({
  box: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: ThemeColors.backgroundPrimary },
})
