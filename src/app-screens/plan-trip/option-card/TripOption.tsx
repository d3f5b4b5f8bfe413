import { StyleSheet, View } from 'react-native'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { routeTo } from '@/app-core/routing/navigation'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { ConditionalEligibilityInfo } from './ConditionalEligibilityInfo'
import { TripOptionWarning } from './TripOptionWarning'
import { RideOptionFare } from '../ride-option/RideOptionFare'
import { RideOptionLegs } from '../ride-option/RideOptionLegs'
import { isOnDemand } from '../rules/optionLegKinds'
import type { OptionLeg, RideOptionProps } from '../rules/TripOptionRecord'
import { ServiceStore } from '../stores/ServiceStore'

type Props = {
  option: Omit<RideOptionProps, 'id' | 'pickupText' | 'intentType'> & {
    pickupText?: string
    arrivalText?: string
  }
  isDisabled?: boolean
  /** Offers to explain why the duration is a range. */
  showDurationDisclaimer?: boolean
  /** Offers to explain the discount. */
  showFareDiscountDetails?: boolean
  warnings?: readonly string[]
}

/** One way to make a trip: how long it takes, when, by which means and for how much. */
export function TripOption({
  option,
  isDisabled = false,
  showDurationDisclaimer = false,
  showFareDiscountDetails = false,
  warnings = [],
}: Props) {
  const { durationText, pickupText, arrivalText, legs } = option
  const { isEligibleToRide, conditionalEligibility } = option
  return (
    <View style={styles.block}>
      <View style={[styles.card, isDisabled && styles.dimmed]}>
        <View style={styles.trip}>
          <View style={styles.duration}>
            <Text variant="bodyMediumBold" style={styles.shrinking}>
              {durationText}
            </Text>
            {showDurationDisclaimer && <DurationDisclaimer legs={legs} />}
          </View>
          {pickupText ? <Text variant="bodySmall">{pickupText}</Text> : null}
          {arrivalText ? <Text variant="bodySmall">{arrivalText}</Text> : null}
          <RideOptionLegs legs={legs} style={warnings.length ? styles.warnedLegs : styles.legs} />
          {warnings.map((text) => (
            <TripOptionWarning key={text} text={text} />
          ))}
        </View>
        {option.shouldShowFare && (
          <RideOptionFare
            fareTarget={option.fareTarget}
            showAsButton={showFareDiscountDetails}
            style={styles.fare}
          />
        )}
      </View>
      {!isEligibleToRide && conditionalEligibility && (
        <ConditionalEligibilityInfo conditionalEligibility={conditionalEligibility} />
      )}
    </View>
  )
}

const hasPooling = (leg: OptionLeg) =>
  isOnDemand(leg) &&
  Boolean(leg.estimate && ServiceStore.servicesMap.get(leg.estimate.serviceId)?.enablePooling)

const DurationDisclaimer = ({ legs }: { legs: readonly OptionLeg[] }) => (
  <FocusPreservedHapticPressable
    accessibilityRole="button"
    aria-label={st.screens.tripDurationExplainer.infoIconLabel()}
    hitSlop={44}
    onPress={() => {
      AnalyticsHelper.track(EventName.ViewTripDurationExplainer)
      routeTo('PlanTripDurationExplainer', { params: { hasLegWithPooling: legs.some(hasPooling) } })
    }}
  >
    <GlyphIconWrapper icon="info-circle" size={12} scaleWithFont />
  </FocusPreservedHapticPressable>
)

const styles = StyleSheet.create({
  block: { gap: 12 },
  card: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  dimmed: { opacity: 0.5 },
  trip: { flex: 1, gap: 4 },
  duration: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  legs: { marginTop: 4 },
  warnedLegs: { marginTop: 8 },
  fare: { alignItems: 'flex-end' },
})
