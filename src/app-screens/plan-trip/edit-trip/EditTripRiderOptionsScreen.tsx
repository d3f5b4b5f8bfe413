import { observer } from 'mobx-react-lite'

import { RiderType } from '@quillon/domain-logic/rider'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { routeDismiss } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { st } from '@/locales'

import { BookedRide } from './BookedRide'
import { EditRequestOptionsForm } from './EditRequestOptionsForm'

type Props = { requestId: string; serviceId: string }

/** Changes how many travel on a booked ride. */
export const EditTripRiderOptionsScreen = observer(function EditTripRiderOptionsScreen(
  props: Props,
) {
  const leadOn = useLeadOn()
  const { title, subtitle, buttonTitle } = st.components.editRiders
  const texts = { title: title(), subHeader: subtitle() }
  const hasDescriptions = AuthenticatorHelper.hasFeatureFlag(
    FeatureFlag.BrellportHardcodedRiderDescriptions,
  )
  return (
    <BookedRide {...props} {...texts}>
      {({ request, service, maxItems }) => (
        <EditRequestOptionsForm
          {...texts}
          dataKey="riders"
          request={request}
          showFareChanges
          itemTypes={service?.riderTypes ?? Object.values(RiderType)}
          items={request.riders ?? []}
          maxItems={maxItems}
          buttonText={buttonTitle()}
          getItemLabel={(type) => st.enums.riderType[type]?.() ?? type}
          getItemDescription={
            hasDescriptions ? (type) => st.enums.brellportRiderDescription[type]?.() : undefined
          }
          onSuccess={() => leadOn(routeDismiss)}
        />
      )}
    </BookedRide>
  )
})
