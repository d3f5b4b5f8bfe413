import { observer } from 'mobx-react-lite'

import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { countMapToObject, type Count } from '@/app-core/routing/countMap'
import { routeDismiss } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { CountOptionsForm } from '@/design-system/counters/CountOptionsForm'
import { st } from '@/locales'

import { AccessibilityFeatureIcons } from '../rules/partyIcons'
import { accessibilityTypeToString } from '../rules/partyNames'
import { withParamsGuard } from '../start/planTripGuards'
import { PlanTripStore } from '../stores/PlanTripStore'

/** Asks what those who travel need on board. */
export const PlanTripAccessibilityOptionsScreen = withParamsGuard<object>(
  observer(function PlanTripAccessibilityOptionsScreen({ params }: { params: PlanTripParams }) {
    const { subtitle, buttonTitle } = st.components.editAccessibility
    const confirm = (accessibilityFeatures: Count<AccessibilityFeature>[]) => {
      AnalyticsHelper.track(
        EventName.RideOptionsEventA11yConfirm,
        countMapToObject(accessibilityFeatures),
      )
      PlanTripStore.updateParams({ accessibilityFeatures })
      routeDismiss()
    }
    return (
      <CountOptionsForm
        title={subtitle()}
        itemTypes={PlanTripStore.serviceData?.availableAccessibilityFeatures ?? []}
        items={params.accessibilityFeatures ?? []}
        buttonText={buttonTitle()}
        getItemLabel={(type) => accessibilityTypeToString({ type, count: 1 })}
        getItemIcon={(type) => AccessibilityFeatureIcons[type]}
        onSubmit={confirm}
      />
    )
  }),
)
