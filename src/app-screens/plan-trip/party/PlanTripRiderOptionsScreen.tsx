import { observer } from 'mobx-react-lite'

import { RiderSemantics, type RiderType } from '@quillon/domain-logic/rider'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { countMapToObject, type Count } from '@/app-core/routing/countMap'
import { routeDismiss } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { CountOptionsForm } from '@/design-system/counters/CountOptionsForm'
import { EmptyView } from '@/design-system/states/EmptyView'
import { st } from '@/locales'

import { withParamsGuard } from '../start/planTripGuards'
import { PlanTripStore } from '../stores/PlanTripStore'

/** Asks how many travel. */
export const PlanTripRiderOptionsScreen = withParamsGuard<object>(
  observer(function PlanTripRiderOptionsScreen({ params }: { params: PlanTripParams }) {
    const { serviceData } = PlanTripStore
    const { subtitle, buttonTitle, noRiders } = st.components.editRiders
    const hasDescriptions = AuthenticatorHelper.hasFeatureFlag(
      FeatureFlag.BrellportHardcodedRiderDescriptions,
    )
    const confirm = (counts: Count<RiderType>[]) => {
      // Nobody travels without anyone.
      const riders = counts.length > 0 ? counts : [...RiderSemantics.DEFAULT_RIDERS]
      AnalyticsHelper.track(EventName.RideOptionsEventRidersConfirm, countMapToObject(riders))
      PlanTripStore.updateParams({ riders })
      routeDismiss()
    }
    return (
      <CountOptionsForm
        title={st.screens.editDefaultRiderOptions.title()}
        subHeader={subtitle()}
        itemTypes={serviceData?.availableRiderTypes ?? []}
        items={params.riders ?? RiderSemantics.DEFAULT_RIDERS}
        // Nothing is known of the services yet: the form's own limit holds.
        maxItems={serviceData ? (serviceData.maxRiders ?? Infinity) : undefined}
        buttonText={buttonTitle()}
        getItemLabel={(type) => st.enums.riderType[type]?.() ?? type}
        getItemDescription={
          hasDescriptions ? (type) => st.enums.brellportRiderDescription[type]?.() : undefined
        }
        ListEmptyComponent={<EmptyView icon="user-plus" title={noRiders()} />}
        onSubmit={confirm}
      />
    )
  }),
)
