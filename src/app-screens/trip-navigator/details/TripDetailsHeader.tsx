import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { MINUTE } from '@quillon/time/units'

import { formatTimeSpanAccordingToOrg } from '@/app-core/time/organizationTime'
import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { getDuration } from '@/app-screens/plan-trip/rules/journeyModes'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { getSetOutTs, useDelayAtEnd } from '@/app-screens/trip-timeline'
import { NavigationScreenHeaderButton } from '@/design-system/headers/NavigationScreenHeaderButton'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

const toMinutes = (seconds: number) => Math.round(seconds / MINUTE)

function tellDuration(journey: TimelineJourney, delay: number): string {
  const shortest = toMinutes(journey.scheduledMinEndTs - journey.scheduledMinStartTs + delay)
  const longest = toMinutes(journey.scheduledMaxEndTs - journey.scheduledMaxStartTs + delay)
  const { tripEta, tripEtaBasic } = st.screens.journey.journeyNavigator
  if (shortest > 0 && shortest < longest) {
    return tripEta({ minMinutes: shortest, maxMinutes: longest })
  }
  const minutes =
    shortest > 0 && shortest === longest ? longest : toMinutes(getDuration(journey) + delay)
  return tripEtaBasic({ minutes })
}

const Times = observer(function Times({ journey }: { journey: TimelineJourney }) {
  const startTs = getSetOutTs(journey, ServiceStore.servicesMap)
  const delay = useDelayAtEnd(journey)
  return (
    <>
      <Heading variant="headingXXSmall" textCenter>
        {tellDuration(journey, delay)}
      </Heading>
      <Text textCenter>
        {formatTimeSpanAccordingToOrg(startTs, journey.scheduledEndTs + delay)}
      </Text>
    </>
  )
})

/** How long the trip takes, and from when to when. */
export const TripDetailsHeader = ({ journey }: { journey?: TimelineJourney }) => (
  <View style={styles.header}>
    <NavigationScreenHeaderButton showCloseButton buttonStyle={styles.transparent} />
    <View style={styles.texts}>{journey && <Times journey={journey} />}</View>
    <View style={styles.balance} />
  </View>
)

const styles = StyleSheet.create({
  header: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
  },
  transparent: { backgroundColor: 'transparent' },
  texts: { flex: 1 },
  // As wide as the button, so that the texts stand in the middle.
  balance: { width: 48 },
})
