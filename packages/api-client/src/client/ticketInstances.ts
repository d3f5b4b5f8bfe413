/*
 * Buys, reads and removes tickets, and moves a bought one on by posting to a path beneath its id.
 * Those posts carry no body and drop the answer.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import type { TicketInstanceRecord } from '../records/ticket'

/** One ticket; a party buys one for each of its riders. */
export type TicketPurchase = Pick<
  TicketInstanceRecord,
  'riderId' | 'expiryOption' | 'riderOption' | 'ticketOption' | 'createdInterface'
> & { paymentMethodId: string }

export class TicketInstanceResource extends GenericResource {
  readonly get = this.buildGet<TicketInstanceRecord>()
  readonly list = this.buildList<TicketInstanceRecord, ListQuery & { riderId?: string }>()
  readonly post = this.buildPost<TicketInstanceRecord, TicketPurchase>()
  readonly del = this.buildDel()

  async activateTicket(id: string): Promise<void> {
    // Callers that need the ticket's new state must fetch it again, for example with get.
    await this.agent.post(this.path(id, 'activate'))
  }

  async cancelTicket(id: string): Promise<void> {
    await this.agent.post(this.path(id, 'cancel'))
  }
}
