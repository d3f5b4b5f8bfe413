import type { Currency } from '@quillon/currency/Currency'
import type { ChargeStatus } from '@quillon/domain-logic/charge'

import type { StoredRecord } from './storedRecord'

/**
 * One payment. The id that is set among request, fare pass, wallet and ticket tells what was paid
 * for.
 */
export type Charge = StoredRecord & {
  amount: number
  currency: Currency
  refundReason: string | null
  refundedTs?: number | null
  status: ChargeStatus
  userId: string
  paymentMethodId: string
  externalId?: string | null
  /** What a confirmation step of the provider needs. */
  externalData?: Record<string, unknown>
  requestId: string | null
  farePassAllocationId: string | null
  walletId: string | null
  ticketId: string | null
  /** The charge that stands for this one. */
  groupChargeId: string | null
  childChargeIds: string[] | null
}

/** A charge, as purchases embed it. */
export type ChargeStub = { id: string; externalId: string | null; status: ChargeStatus }
