import type {
  TicketExpiryOption,
  TicketInstanceRecord,
  TicketOption,
  TicketRiderOption,
} from '@quillon/api-client/records/ticket'

import type { ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'

import { listTickets } from '../queries/tickets'

export type TicketPurchaseResult =
  { success: true } | { success: false; numSuccess: number; error: unknown }

/** By what a ticket is known: its kind, and that it wasn't there before. */
type Trace = {
  keys: OptionKeys
  idsBefore: readonly string[]
  /** The names of those that the same purchase has brought already. */
  bought: readonly string[]
}
type OptionKeys = (string | undefined)[]

const getKeys = ({
  ticketOption,
  expiryOption,
  riderOption,
}: Pick<TicketInstanceRecord, 'ticketOption' | 'expiryOption' | 'riderOption'>): OptionKeys => [
  ticketOption.key,
  expiryOption.key,
  riderOption.key,
]

const getName = ({ ticketOption, expiryOption, riderOption }: TicketInstanceRecord) =>
  [ticketOption, expiryOption, riderOption].map(({ name }) => name).join(', ')

export const TicketPurchaseHelper = {
  /** Buys a ticket for each rider, one after the other. Never fails: the result tells how far it came. */
  async purchaseTickets(
    paymentMethodId: string,
    ticketOption: TicketOption,
    expiryOption: TicketExpiryOption,
    riderOptions: readonly TicketRiderOption[],
  ): Promise<TicketPurchaseResult> {
    const riderId = AuthenticatorHelper.getRider().id
    const createdInterface = WebViewHelper.getCreatedInterface()
    const wish = {
      paymentMethodId,
      options: riderOptions.map((riderOption) =>
        getKeys({ ticketOption, expiryOption, riderOption }),
      ),
    }
    let idsBefore: readonly string[] | undefined
    const bought: string[] = []
    try {
      for (const riderOption of riderOptions) {
        const order = { ticketOption, expiryOption, riderOption }
        const ticket = await doOnce<TicketInstanceRecord, Trace>({
          name: 'buy a ticket',
          wish,
          counts: 'each time',
          takesMoney: true,
          async prepare(read) {
            idsBefore ??= (await listTickets(read)).map(({ id }) => id)
            return { keys: getKeys(order), idsBefore, bought: [...bought] }
          },
          send: ({ ticketInstance }) =>
            ticketInstance.post({ riderId, ...order, paymentMethodId, createdInterface }),
          find: findTicket,
          describe: (found, trace) => [...trace.bought, getName(found)].join('\n'),
        })
        idsBefore = idsBefore && [...idsBefore, ticket.id]
        bought.push(getName(ticket))
      }
      return { success: true }
    } catch (error) {
      return { success: false, numSuccess: bought.length, error }
    }
  },
}

async function findTicket(read: ApiClient, { keys, idsBefore }: Trace) {
  const tickets = await listTickets(read)
  return tickets.find(
    (ticket) => !idsBefore.includes(ticket.id) && `${getKeys(ticket)}` === `${keys}`,
  )
}
