import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { getFullDateWithTime } from '@/app-core/time/dateFields'
import { st } from '@/locales'

import { TicketHelper } from './TicketHelper'

/** Where a ticket stands, in one line; nothing for one that never ends. */
export function describeStatus(ticket: TicketInstanceRecord): string | undefined {
  const { cancelledTs, expiryTs, activatedTs } = ticket
  const timeOf = (ts: number) => ({ time: getFullDateWithTime(ts) })
  switch (TicketHelper.getTicketStatus(ticket)) {
    case 'inactive':
      return st.tickets.tapToActivate()
    case 'cancelled':
      return cancelledTs ? st.tickets.cancelled(timeOf(cancelledTs)) : undefined
    case 'expired':
      return expiryTs ? st.tickets.expired(timeOf(expiryTs)) : undefined
    case 'active':
      return activatedTs !== null && expiryTs ? st.tickets.expires(timeOf(expiryTs)) : undefined
  }
}
