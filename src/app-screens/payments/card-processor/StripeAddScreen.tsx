import { useQuery } from '@tanstack/react-query'
import { observer } from 'mobx-react-lite'

import type { StripePaymentMethodType } from '@quillon/api-client/vocabulary/paymentProvider'

import { routeBack } from '@/app-core/routing/navigation'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { noteSavedMethods } from './noteSavedMethods'
import { buildCheckoutPage, checkoutMarker, type Ending } from './processorPage'
import { ProcessorScreen } from './ProcessorScreen'
import { useReturnWithPaymentMethod } from '../adding/useReturnWithPaymentMethod'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { getStripeAccountId, getStripePublishableKey } from '../stores/stripeConfiguration'
import { usePaymentData } from '../usePaymentData'

type Props = { method: StripePaymentMethodType; returnTo?: string }

/** Saves a payment method on the card processor's own page. */
export const StripeAddScreen = observer(function StripeAddScreen({ method, returnTo }: Props) {
  const leadOn = useLeadOn()
  const returnWith = useReturnWithPaymentMethod(returnTo)
  const paymentData = usePaymentData()
  const stripePublicKey = getStripePublishableKey()
  const session = useQuery({
    queryKey: ['checkoutSession', method],
    async queryFn() {
      const findAdded = await noteSavedMethods()
      return { findAdded, id: await PaymentMethodStore.createStripeSession(method) }
    },
    enabled: stripePublicKey !== null,
    // One for each time that the screen opens.
    staleTime: Infinity,
    gcTime: 0,
    retry: false,
    networkMode: 'always',
    structuralSharing: false,
  })

  async function end(ending: Ending) {
    const added = ending === 'success' ? await session.data?.findAdded() : undefined
    if (added) await returnWith(added.id)
    else leadOn(routeBack)
  }

  if (stripePublicKey && session.data) {
    const account = { stripePublicKey, stripeAccountId: getStripeAccountId() }
    return (
      <ProcessorScreen
        html={buildCheckoutPage(account, session.data.id)}
        marker={checkoutMarker}
        onEnd={(ending) => void end(ending)}
      />
    )
  }
  const isKeyMissing = stripePublicKey === null
  const failure = { ...paymentData.query, data: undefined }
  return (
    <LargeTitleScrollView title={st.screens.addPaymentMethod.title()} isDismissible showCloseButton>
      <LoadedContent query={isKeyMissing ? failure : session}>{() => null}</LoadedContent>
    </LargeTitleScrollView>
  )
})
