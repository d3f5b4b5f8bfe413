import { useMemo, type ComponentType } from 'react'
import type { z } from 'zod'

import { deserializeNumberMap } from '@/app-core/routing/countMap'
import { routeBack } from '@/app-core/routing/navigation'
import type { TicketPurchaseParamSchema } from '@/app-core/routing/paymentRoutes'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { useStoreQuery } from '@/design-system/states/useStoreQuery'
import { st } from '@/locales'

import { getTicketConfiguration } from '../rules/getTicketConfiguration'
import { TicketPurchaseOptionsUtils, type TicketsOnSale } from '../rules/TicketPurchaseOptionsUtils'

type Params = z.output<typeof TicketPurchaseParamSchema>

export type TicketPurchase = Omit<Params, 'riderOptions'> & {
  ticketConfiguration: TicketsOnSale
  /** How many tickets of each rider option; all of them are on sale. */
  riderOptions: ReadonlyMap<string, number>
}

/** Links can name whatever they like: only what can be bought is left. */
function findOnSale(config: TicketsOnSale, { riderOptions, ...keys }: Params) {
  const entries = [...deserializeNumberMap(riderOptions)].filter(
    ([riderOptionKey, count]) =>
      count > 0 &&
      TicketPurchaseOptionsUtils.getRiderOptions(config, keys).some(
        ({ key }) => key === riderOptionKey,
      ),
  )
  return new Map(entries)
}

/** Null where there are no tickets on sale; undefined until that is known. */
const findConfiguration = () =>
  PaymentMethodTypeStore.isLoaded ? (getTicketConfiguration() ?? null) : undefined

const loadTypes = () => PaymentMethodTypeStore.fetchPaymentMethodTypes()

/** Opens a purchase only where there are tickets on sale and riders to buy them for. */
export const withTicketConfiguration = (Screen: ComponentType<TicketPurchase>) =>
  function TicketPurchaseScreen(params: Params) {
    const { ticketOptionKey, expiryOptionKey, riderOptions: text, paymentMethodId } = params
    const query = useStoreQuery({ read: findConfiguration, load: loadTypes })
    const ticketConfiguration = query.data
    const riderOptions = useMemo(
      () =>
        findOnSale(ticketConfiguration ?? {}, {
          ticketOptionKey,
          expiryOptionKey,
          riderOptions: text,
        }),
      [ticketConfiguration, ticketOptionKey, expiryOptionKey, text],
    )
    const isKnown = ticketConfiguration !== undefined
    const canBuy = ticketConfiguration && riderOptions.size > 0
    useFocusCallback(() => {
      if (isKnown && !canBuy) routeBack()
    }, [isKnown, canBuy])

    if (!isKnown) {
      return (
        <LargeTitleScrollView title={st.screens.purchaseTickets.title()} isDismissible>
          <LoadedContent query={query} />
        </LargeTitleScrollView>
      )
    }
    return canBuy ? (
      <Screen
        ticketOptionKey={ticketOptionKey}
        expiryOptionKey={expiryOptionKey}
        paymentMethodId={paymentMethodId}
        ticketConfiguration={ticketConfiguration}
        riderOptions={riderOptions}
      />
    ) : null
  }
