import { useEffect, useMemo, type ComponentType } from 'react'
import type { z } from 'zod'

import type { TicketConfiguration } from '@quillon/api-client/records/ticket'

import { deserializeNumberMap } from '@/app-core/routing/countMap'
import { routeBack } from '@/app-core/routing/navigation'
import type { TicketPurchaseParamSchema } from '@/app-core/routing/paymentRoutes'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'

type Params = z.output<typeof TicketPurchaseParamSchema>

export type TicketPurchase = Omit<Params, 'riderOptions'> & {
  ticketConfiguration: TicketConfiguration
  /** How many tickets of each rider option. */
  riderOptions: ReadonlyMap<string, number>
}

function getTicketConfiguration() {
  const type = PaymentMethodTypeStore.ticketPaymentMethodType
  return type?.configType === 'ticket' && type.config?.ticketOptions ? type.config : undefined
}

/** Opens a purchase only where there are tickets on sale and riders to buy them for. */
export const withTicketConfiguration = (Screen: ComponentType<TicketPurchase>) =>
  function TicketPurchaseScreen({ riderOptions: text, ...params }: Params) {
    const riderOptions = useMemo(() => deserializeNumberMap(text), [text])
    const ticketConfiguration = getTicketConfiguration()
    const canBuy = ticketConfiguration !== undefined && riderOptions.size > 0
    useEffect(() => {
      if (!canBuy) routeBack()
    }, [canBuy])

    return canBuy ? (
      <Screen {...params} ticketConfiguration={ticketConfiguration} riderOptions={riderOptions} />
    ) : null
  }
