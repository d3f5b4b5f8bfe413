import { observer } from 'mobx-react-lite'

import { PaymentMethodTypeConfigType } from '@quillon/api-client/vocabulary/paymentMethod'

import { routeTo } from '@/app-core/routing/navigation'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import type { TimelineLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { MapLayoutHeaderContainer } from '@/app-screens/home'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { st } from '@/locales'
import { MapButton } from '@/map/mode-button/MapButton'

import { HeaderBackButton } from './HeaderBackButton'

/** The way back to home and, for rides that are paid by ticket, to the tickets. */
export const TripNavigatorHeaderActions = observer(function TripNavigatorHeaderActions({
  legs = [],
}: {
  legs?: readonly TimelineLeg[]
}) {
  const types = legs.flatMap((leg) =>
    leg.mode === 'onDemand'
      ? (PaymentMethodTypeStore.getPaymentMethodType(leg.paymentMethodTypeId) ?? [])
      : [],
  )
  const purchase = types.find(({ purchaseButtonEnabled }) => purchaseButtonEnabled)
  const hasTickets = types.some(
    ({ configType }) => configType === PaymentMethodTypeConfigType.Ticket,
  )
  const link = purchase?.purchaseButtonLink
  const label = purchase?.purchaseButtonText || st.screens.viewTickets.title()
  return (
    <MapLayoutHeaderContainer
      right={
        (purchase || hasTickets) && (
          <MapButton
            label={label}
            aria-label={label}
            iconProps={{ icon: 'ticket' }}
            onPress={() =>
              link ? void WebViewHelper.handleLink({ uri: link }) : routeTo('TicketList')
            }
          />
        )
      }
    >
      <HeaderBackButton />
    </MapLayoutHeaderContainer>
  )
})
