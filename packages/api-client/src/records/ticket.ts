import type { ChargeStub } from './charge'
import type { StoredRecord } from './storedRecord'
import type { RiderExportStub } from './user'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type {
  TicketCalendarExpiryPeriod,
  TicketExpiryType,
  TicketStatus,
} from '../vocabulary/ticket'

export type TicketInstanceRecord = StoredRecord & {
  ticketPaymentMethodTypeId: string
  riderId: string
  activatedTs: number | null
  cancelledTs: number | null
  expiryTs: number | null
  cost: number
  expiryOption: TicketExpiryOption
  riderOption: TicketRiderOption
  ticketOption: TicketOption
  status: TicketStatus
  creatorId: string | null
  createdInterface: CreatedInterface
  charge: ChargeStub | null
  user: RiderExportStub
}

/** What an organisation sells as tickets. Options name each other by `key`. */
export type TicketConfiguration = {
  ticketOptions: TicketOption[]
  expiryOptions: TicketExpiryOption[]
  riderOptions: TicketRiderOption[]
  /** Costs by ticket, expiry and rider option. What is missing or 0 is not on sale. */
  costMatrix: Record<string, Record<string, Record<string, number>>>
}

export type TicketOption = { name: string; key?: string; description?: string }

export type TicketRiderOption = TicketOption

export type TicketExpiryOption = TicketOption & {
  type: TicketExpiryType
  durationSeconds?: number
  period?: TicketCalendarExpiryPeriod
}
