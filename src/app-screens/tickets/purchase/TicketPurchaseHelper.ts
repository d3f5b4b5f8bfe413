import type {
  TicketExpiryOption,
  TicketOption,
  TicketRiderOption,
} from '@quillon/api-client/records/ticket'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce, lookForEarlier } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { st } from '@/locales'

import { listTickets } from '../queries/tickets'

export type TicketPurchaseResult =
  { success: true } | { success: false; numSuccess: number; error: unknown }

/** One ticket, as it is ordered. */
type Order = {
  ticketOption: TicketOption
  expiryOption: TicketExpiryOption
  riderOption: TicketRiderOption
}

/** The same for all tickets: one in doubt is looked for first, also when the rider wants others by now. */
const what = 'buy a ticket'

const isSame = (one: Order, other: Order) =>
  one.ticketOption.key === other.ticketOption.key &&
  one.expiryOption.key === other.expiryOption.key &&
  one.riderOption.key === other.riderOption.key

export const TicketPurchaseHelper = {
  /** Buys a ticket for each rider, one after the other. Never fails: the result tells how far it came. */
  async purchaseTickets(
    paymentMethodId: string,
    ticketOption: TicketOption,
    expiryOption: TicketExpiryOption,
    riderOptions: readonly TicketRiderOption[],
  ): Promise<TicketPurchaseResult> {
    const orders = riderOptions.map((riderOption) => ({ ticketOption, expiryOption, riderOption }))
    let numSuccess = 0
    try {
      const earlier = await lookForEarlier<Order>(what)
      if (earlier) {
        numSuccess = 1
        const index = orders.findIndex((order) => isSame(order, earlier))
        // The rider has one ticket by now that they no longer want, and shall see it before buying more.
        if (index < 0) throw new Error(st.errors.errorOccurred())
        orders.splice(index, 1)
      }
      const buy = buildPurchase(paymentMethodId)
      for (const order of orders) {
        await buy(order)
        numSuccess += 1
      }
      return { success: true }
    } catch (error) {
      // The rider is led to the list, so that no later purchase may count a ticket of this one.
      const isLate = numSuccess > 0 && (await lookForEarlier(what).catch(() => undefined))
      return { success: false, numSuccess: isLate ? numSuccess + 1 : numSuccess, error }
    }
  },
}

/** Tickets are known by not having been there before the first was bought. */
function buildPurchase(paymentMethodId: string) {
  const riderId = AuthenticatorHelper.getRider().id
  const createdInterface = WebViewHelper.getCreatedInterface()
  let idsBefore: string[] | undefined
  let numBought = 0

  return async (order: Order) => {
    const numBefore = numBought
    await doOnce<Order>(what, {
      async prepare() {
        idsBefore ??= (await listTickets()).map(({ id }) => id)
      },
      async send() {
        const { ticketInstance } = ApiClientBuilder.build({ timeoutSeconds: busySeconds })
        await ticketInstance.post({ riderId, ...order, paymentMethodId, createdInterface })
        return order
      },
      async look() {
        const bought = (await listTickets()).filter(({ id }) => !idsBefore?.includes(id))
        return bought.length > numBefore ? order : undefined
      },
    })
    numBought += 1
  }
}
