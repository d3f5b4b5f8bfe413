import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'
import { TicketStatus } from '@quillon/api-client/vocabulary/ticket'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { TicketHelper } from './TicketHelper'

export const TicketListTab = defineEnum(['purchased', 'expired'])
export type TicketListTab = EnumValue<typeof TicketListTab>

/** Cancelled tickets stand in neither. */
const statuses: Record<TicketListTab, TicketStatus[]> = {
  purchased: [TicketStatus.Active, TicketStatus.Inactive],
  expired: [TicketStatus.Expired],
}

export const getTicketsOfTab = (tickets: readonly TicketInstanceRecord[], tab: TicketListTab) =>
  TicketHelper.sortTickets(TicketHelper.filterByStatus(tickets, statuses[tab]))
