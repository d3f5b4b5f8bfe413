import { observer } from 'mobx-react-lite'

import { AccessibilityFeature } from '@quillon/domain-logic/accessibility'

import { routeDismiss } from '@/app-core/routing/navigation'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { st } from '@/locales'

import { BookedRide } from './BookedRide'
import { EditRequestOptionsForm } from './EditRequestOptionsForm'
import { AccessibilityFeatureIcons } from '../rules/partyIcons'
import { accessibilityTypeToString } from '../rules/partyNames'

type Props = { requestId: string; serviceId: string }

/** Changes what the riders of a booked ride need on board. */
export const EditTripAccessibilityOptionsScreen = observer(
  function EditTripAccessibilityOptionsScreen(props: Props) {
    const leadOn = useLeadOn()
    const { title, subtitle, buttonTitle } = st.components.editAccessibility
    const texts = { title: title(), subHeader: subtitle() }
    return (
      <BookedRide {...props} {...texts} showIcons>
        {({ request, service, maxItems }) => (
          <EditRequestOptionsForm
            {...texts}
            dataKey="accessibilityFeatures"
            request={request}
            showFareChanges
            itemTypes={
              service?.accessibilityFeatures.map(({ type }) => type) ??
              Object.values(AccessibilityFeature)
            }
            items={request.accessibilityFeatures ?? []}
            maxItems={maxItems}
            buttonText={buttonTitle()}
            getItemLabel={(type) => accessibilityTypeToString({ type, count: 1 })}
            getItemIcon={(type) => AccessibilityFeatureIcons[type]}
            onSuccess={() => leadOn(routeDismiss)}
          />
        )}
      </BookedRide>
    )
  },
)
