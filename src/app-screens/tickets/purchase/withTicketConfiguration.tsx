import { useEffect, useMemo, type ComponentType } from 'react'
import type { z } from 'zod'

import { deserializeNumberMap } from '@/app-core/routing/countMap'
import { routeBack } from '@/app-core/routing/navigation'
import type { TicketPurchaseParamSchema } from '@/app-core/routing/paymentRoutes'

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

/** Opens a purchase only where there are tickets on sale and riders to buy them for. */
export const withTicketConfiguration = (Screen: ComponentType<TicketPurchase>) =>
  function TicketPurchaseScreen(params: Params) {
    const { ticketOptionKey, expiryOptionKey, riderOptions: text, paymentMethodId } = params
    const ticketConfiguration = getTicketConfiguration()
    const riderOptions = useMemo(
      () =>
        findOnSale(ticketConfiguration ?? {}, {
          ticketOptionKey,
          expiryOptionKey,
          riderOptions: text,
        }),
      [ticketConfiguration, ticketOptionKey, expiryOptionKey, text],
    )
    const canBuy = ticketConfiguration !== undefined && riderOptions.size > 0
    useEffect(() => {
      if (!canBuy) routeBack()
    }, [canBuy])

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
