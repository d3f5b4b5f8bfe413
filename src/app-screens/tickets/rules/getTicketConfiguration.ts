import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'

import type { TicketsOnSale } from './TicketPurchaseOptionsUtils'

/** What the organisation sells as tickets; undefined where it sells none. */
export function getTicketConfiguration(): TicketsOnSale | undefined {
  const type = PaymentMethodTypeStore.ticketPaymentMethodType
  return type?.configType === 'ticket' && type.config?.ticketOptions ? type.config : undefined
}
