import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { TripOption } from './TripOption'
import { getArrivalTimeInstructions, getPickupTimeInstructions } from '../rules/rideInstructions'
import { getRideOptionProps } from '../rules/rideOptionProps'
import type { ServiceEstimate } from '../rules/TripOptionRecord'
import { PlanTripStore } from '../stores/PlanTripStore'

/** The chosen ride, with the way to the other times at which its service goes. */
export const EstimateServiceInfo = observer(function EstimateServiceInfo({
  estimate,
}: {
  estimate: ServiceEstimate
}) {
  const { estimatedPickupTime, estimatedDropoffTime, intentType, service, serviceId } = estimate
  const option = getRideOptionProps(estimate)
  if (!option) return null
  const showsWindows = service?.serviceShowPickupDropoffWindows ?? true
  const numberOfAlternatives = PlanTripStore.getAlternateEstimatesCount(serviceId)
  const areTimesOffered =
    numberOfAlternatives > 0 &&
    !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.HideAlternativeTripTimes)

  return (
    <View style={styles.column}>
      <TripOption
        option={{
          ...option,
          pickupText: getPickupTimeInstructions(
            estimatedPickupTime,
            showsWindows,
            option.legs,
            intentType,
          ),
          arrivalText: getArrivalTimeInstructions(estimatedDropoffTime, showsWindows, option.legs),
        }}
        showDurationDisclaimer
        showFareDiscountDetails
      />
      {areTimesOffered && (
        <ListItemButton
          title={st.screens.alternativeTripTimes.title()}
          leftSlot={<GlyphIconWrapper icon="clock" size={20} />}
          rightSlot={<GlyphIconWrapper icon="chevron-right" />}
          onPress={() => {
            AnalyticsHelper.track(EventName.ViewAlternativeTimes, {
              selectedServiceId: serviceId,
              numberOfAlternatives,
            })
            routeTo('PlanTripAlternatives', { params: { serviceId } })
          }}
          buttonStyle={styles.times}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  column: { gap: 16 },
  times: { borderWidth: 1, borderColor: ThemeColors.borderPrimary, borderRadius: 12 },
})
