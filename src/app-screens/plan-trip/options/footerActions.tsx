import { RiderSemantics } from '@quillon/domain-logic/rider'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { routeTo } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { getShortDay } from '@/app-core/time/relativeDay'
import { shorten } from '@/design-system/text/shorten'
import { st } from '@/locales'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { FooterAction } from './FooterAction'
import type { TripPaymentValidationResult } from '../rules/TripPaymentValidator'

const texts = st.components.rideOptionsCardBody

type Enabled = { isDisabled: boolean }

export function FooterRidersAction({
  riders,
  isDisabled,
}: Enabled & Pick<PlanTripParams, 'riders'>) {
  const count = RiderSemantics.getNumRiders(riders ?? RiderSemantics.DEFAULT_RIDERS)
  const title = LanguageHelper.getFormattedCount(texts.rider({ count: Math.max(count, 1) }), count)
  return (
    <FooterAction
      icon={count === 1 ? 'user' : 'user-group'}
      title={title}
      isDisabled={isDisabled}
      label={texts.accessibilityLabelRiders()}
      accessibilityHint={
        count > 0 ? texts.accessibilityHintRidersSelected() : texts.accessibilityHintRiders()
      }
      value={count > 0 ? title : undefined}
      onPress={() => {
        AnalyticsHelper.track(EventName.RideOptionsEventRiders)
        routeTo('PlanTripRiderOptions')
      }}
    />
  )
}

export function FooterAccessibilityAction({
  accessibilityFeatures = [],
  isDisabled,
}: Enabled & Pick<PlanTripParams, 'accessibilityFeatures'>) {
  const count = accessibilityFeatures.reduce((sum, feature) => sum + feature.count, 0)
  const title =
    count > 0
      ? LanguageHelper.getFormattedCount(texts.accessibilityRequirement({ count }), count)
      : texts.accessibility()
  return (
    <FooterAction
      icon="wheelchair"
      title={title}
      isDisabled={isDisabled}
      label={texts.accessibilityLabelFilter()}
      accessibilityHint={
        count > 0 ? texts.accessibilityHintFilterSelected() : texts.accessibilityHintFilter()
      }
      value={count > 0 ? title : undefined}
      onPress={() => {
        AnalyticsHelper.track(EventName.RideOptionsEventA11y)
        routeTo('PlanTripAccessibilityOptions')
      }}
    />
  )
}

type Times = Pick<PlanTripParams, 'pickupTs' | 'dropoffTs'>

/** "Leave today at 5:00 PM" */
function buildTimeTitle({ pickupTs, dropoffTs }: Times): string {
  const ts = dropoffTs ?? pickupTs
  if (ts === undefined) return texts.scheduleDefault()
  const day = getShortDay(ts)
  const context = dropoffTs === undefined ? 'leave' : 'arrive'
  return `${texts.leaveTime({ time: day, context })} ${formatTimeAccordingToOrg({ value: ts })}`
}

/** Absent when every trip leaves at once. */
export function FooterTimeAction({
  allowScheduling,
  isDisabled,
  ...times
}: Enabled & Times & { allowScheduling: boolean }) {
  if (!allowScheduling && !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal)) return null
  const title = buildTimeTitle(times)
  return (
    <FooterAction
      icon="clock"
      title={title}
      isDisabled={isDisabled}
      label={texts.accessibilityLabelSchedule()}
      accessibilityHint={texts.accessibilityHintSchedule()}
      value={title}
      onPress={() => {
        AnalyticsHelper.track(EventName.RideOptionsEventTime)
        routeTo('PlanTripTimeModal', { params: {} })
      }}
    />
  )
}

/** Two lines hold no more. */
const maxLength = 25

export function FooterPaymentAction({
  validation,
  isDisabled,
}: Enabled & { validation: TripPaymentValidationResult | null }) {
  const text = validation?.buttonText ?? st.helpers.payment.payInVehicle()
  return (
    <FooterAction
      icon={validation?.buttonIcon ?? 'car-bus'}
      title={shorten(text, maxLength)}
      isDisabled={isDisabled}
      hasError={!validation?.isValid}
      label={texts.accessibilityLabelPayment()}
      accessibilityHint={texts.accessibilityHintPayment()}
      value={text}
      onPress={() => {
        AnalyticsHelper.track(EventName.RideOptionsEventPayment)
        routeTo('PlanTripPaymentMethod', { params: {} })
      }}
    />
  )
}
