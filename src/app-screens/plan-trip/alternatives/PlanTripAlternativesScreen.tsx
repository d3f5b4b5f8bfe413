import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { routeDismiss } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { AlternateTripTime } from './AlternateTripTime'
import { RideOptionLegs } from '../ride-option/RideOptionLegs'
import { getTripEnd, getTripStart } from '../rules/doorToDoorTimes'
import { constructLegsFromEstimate } from '../rules/optionLegs'
import { TripOptionBuilder } from '../rules/TripOptionBuilder'
import type { AlternateEstimate, TripOptionRecord } from '../rules/TripOptionRecord'
import { withTripOptionGuard } from '../start/planTripGuards'
import { PlanTripStore } from '../stores/PlanTripStore'

const texts = st.screens.alternativeTripTimes

type Props = { serviceId: string; params: PlanTripParams; tripOption: TripOptionRecord }

/** The other times at which the chosen service goes. */
export const PlanTripAlternativesScreen = withTripOptionGuard<{ serviceId: string }>(
  observer(function PlanTripAlternativesScreen({ serviceId, params, tripOption }: Props) {
    const current = tripOption.estimate
    const alternatives = PlanTripStore.getAlternateEstimates(serviceId).filter(
      ({ id }) => id !== current?.id,
    )

    function choose(estimate: AlternateEstimate) {
      const newTripStart = getTripStart(estimate)
      const newTripEnd = getTripEnd(estimate)
      AnalyticsHelper.track(EventName.SelectAlternativeTime, {
        selectedServiceId: serviceId,
        previousTripStart: current && getTripStart(current),
        previousTripEnd: current && getTripEnd(current),
        newTripStart,
        newTripEnd,
      })
      PlanTripStore.pickTime(estimate)
      if (current) {
        const { service, alternates } = current
        const picked = { ...estimate, service, alternates }
        PlanTripStore.setTripOption(TripOptionBuilder.buildTripOptions([picked], [])[0] ?? null)
      }
      routeDismiss()
    }

    return (
      <LargeTitleScrollView title={texts.title()} isDismissible showCloseButton>
        <View style={styles.content}>
          {current && (
            <Text variant="bodyMedium">
              {texts.tripTo({
                address: truncateAddress(current.scheduledDropoffAddress),
                startTime: formatTimeAccordingToOrg({ value: getTripStart(current) }),
              })}
            </Text>
          )}
          <RideOptionLegs legs={constructLegsFromEstimate(current)} />
          <View style={styles.times}>
            {alternatives.map((estimate) => (
              <AlternateTripTime key={estimate.id} estimate={estimate} onPress={choose} />
            ))}
          </View>
        </View>
      </LargeTitleScrollView>
    )
  }),
)

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  times: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemeColors.borderPrimary,
    borderRadius: 12,
  },
})
