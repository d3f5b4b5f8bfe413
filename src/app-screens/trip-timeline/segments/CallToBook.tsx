import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import type { FixedLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { isBookedByPhone } from '@/app-screens/plan-trip/rules/optionLegKinds'
import { getCallToBookText } from '@/app-screens/plan-trip/rules/optionLegs'
import { PhonedBusStore } from '@/app-screens/plan-trip/stores/PhonedBusStore'
import { PhoneNumber } from '@/design-system/buttons/PhoneNumber'
import { SegmentDetailRow } from '@/design-system/timeline/SegmentDetailRow'

/** Says of a bus that it comes only to those who call, and whom. */
export const CallToBook = observer(function CallToBook({ leg }: { leg: FixedLeg }) {
  const bus = PhonedBusStore.find(leg.tripGtfsId)
  if (!bus && !isBookedByPhone(leg)) return null
  const phoneNumber = leg.agencyPhoneNumber ?? bus?.phoneNumber
  return (
    <View>
      <SegmentDetailRow icon="phone" message={getCallToBookText(leg)} />
      {phoneNumber ? (
        <PhoneNumber
          phoneNumber={phoneNumber}
          textVariant="bodySmall"
          containerStyle={styles.number}
        />
      ) : null}
    </View>
  )
})

// In line with the text, beside the icon.
const styles = StyleSheet.create({ number: { marginLeft: 28 } })
