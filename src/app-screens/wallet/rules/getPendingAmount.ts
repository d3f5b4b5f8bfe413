import type { WalletTransaction } from '@quillon/api-client/records/wallet'

/** What is held for trips ahead: their fares, less what was paid back of them. */
export const getPendingAmount = (transactions: readonly WalletTransaction[], nowTs: number) =>
  Math.abs(
    transactions
      .filter(({ tripRequestedPickupTs: ts }) => ts && ts > nowTs)
      .reduce((sum, { amountChanged }) => sum + amountChanged, 0),
  )
