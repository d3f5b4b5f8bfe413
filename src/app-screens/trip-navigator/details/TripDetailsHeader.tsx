import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { MINUTE } from '@quillon/time/units'

import { formatTimeSpanAccordingToOrg } from '@/app-core/time/organizationTime'
import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { getDuration } from '@/app-screens/plan-trip/rules/journeyModes'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { getSetOutTs } from '@/app-screens/trip-timeline'
import { NavigationScreenHeaderButton } from '@/design-system/headers/NavigationScreenHeaderButton'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

const toMinutes = (seconds: number) => Math.round(seconds / MINUTE)

function tellDuration(journey: TimelineJourney): string {
  const shortest = toMinutes(journey.scheduledMinEndTs - journey.scheduledMinStartTs)
  const longest = toMinutes(journey.scheduledMaxEndTs - journey.scheduledMaxStartTs)
  const { tripEta, tripEtaBasic } = st.screens.journey.journeyNavigator
  if (shortest > 0 && shortest < longest) {
    return tripEta({ minMinutes: shortest, maxMinutes: longest })
  }
  const minutes = shortest > 0 && shortest === longest ? longest : toMinutes(getDuration(journey))
  return tripEtaBasic({ minutes })
}

const TimeSpan = observer(function TimeSpan({ journey }: { journey: TimelineJourney }) {
  const startTs = getSetOutTs(journey, ServiceStore.servicesMap)
  return <Text textCenter>{formatTimeSpanAccordingToOrg(startTs, journey.scheduledEndTs)}</Text>
})

/** How long the trip takes, and from when to when. */
export const TripDetailsHeader = ({ journey }: { journey?: TimelineJourney }) => (
  <View style={styles.header}>
    <NavigationScreenHeaderButton showCloseButton buttonStyle={styles.transparent} />
    <View style={styles.texts}>
      {journey && (
        <>
          <Heading variant="headingXXSmall" textCenter>
            {tellDuration(journey)}
          </Heading>
          <TimeSpan journey={journey} />
        </>
      )}
    </View>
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
