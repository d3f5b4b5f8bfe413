import type { Currency } from '@quillon/currency/Currency'

import type { StoredRecord } from './storedRecord'
import type { PromoAllocationStatus, PromoAllocationType, PromoStatus } from '../vocabulary/promo'

/** A promotion that a rider holds. */
export type PromoAllocation = StoredRecord & {
  status: PromoAllocationStatus
  type: PromoAllocationType
  expiryTs: number
  startTs?: number | null
  /** The most that it takes off; null for no cap. */
  maxAmount: number | null
  /** The most rides that it is for; null for no cap. */
  limitRides: number | null
  currency: Currency
  amountRedeemed: number
  usesRedeemed: number
  promoId: string | null
  userId: string
  promoCode: string | null
  promoDescription: string | null
}

export type Promo = StoredRecord & {
  status: PromoStatus
  code: string
  description: string
  startTs: number | null
  expiryTs: number
  currency: Currency
  maxAmount: number | null
  limitRides: number | null
  limitUsers: number | null
}
