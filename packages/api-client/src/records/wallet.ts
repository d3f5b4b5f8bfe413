import type { StoredRecord } from './storedRecord'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type { WalletTransactionType } from '../vocabulary/wallet'

export type WalletTransaction = {
  type: WalletTransactionType
  /** Signed, in minor units. */
  amountChanged: number
  createdAt: number
  /** For a trip paid from the wallet. */
  tripRequestedPickupTs: number | null
}

export type WalletAutoTopUp = StoredRecord & {
  userId: string
  /** The payment method that is the wallet. */
  walletId: string
  /** The payment method that pays. */
  paymentMethodId: string
  amount: number
  /** The balance at or below which the wallet is topped up. */
  triggerAmount: number
  hasRiderAgreed: boolean
  createdInterface: CreatedInterface
  creatorId: string | null
}
