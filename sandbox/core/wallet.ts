import type { Charge } from '@quillon/api-client/records/charge'
import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { WalletTransaction } from '@quillon/api-client/records/wallet'

import { addCharge } from './charges'
import type { Agency, World } from './World'

/** Changes a wallet's balance, and notes that in its activity. */
export function moveBalance(
  world: World,
  agency: Agency,
  wallet: PaymentMethod,
  given: Pick<WalletTransaction, 'type' | 'amountChanged'> & Partial<WalletTransaction>,
): number {
  const balance = (wallet.balance ?? 0) + given.amountChanged
  agency.paymentMethods.change(wallet, { balance })
  const row = { createdAt: world.clock.now(), tripRequestedPickupTs: null, ...given }
  const earlier = agency.walletTransactions.get(wallet.id) ?? []
  agency.walletTransactions.set(wallet.id, [row, ...earlier])
  return balance
}

/** Takes the money of a charge from a wallet, which tops itself up when the rider has asked for that. */
export function spend(world: World, agency: Agency, wallet: PaymentMethod, charge: Charge) {
  const trip = agency.requests.find(charge.requestId)
  const balance = moveBalance(world, agency, wallet, {
    type: 'spend',
    amountChanged: -charge.amount,
    tripRequestedPickupTs: trip?.requestedPickupTs ?? null,
  })
  const { walletAutoTopUp } = wallet
  if (!walletAutoTopUp || balance > walletAutoTopUp.triggerAmount) return
  const { amount, paymentMethodId } = walletAutoTopUp
  const { userId, currency } = charge
  addCharge(world, agency, { userId, currency, amount, paymentMethodId, walletId: wallet.id })
  moveBalance(world, agency, wallet, { type: 'autoTopUp', amountChanged: amount })
}

/** Gives back what a charge has taken: to a wallet at once, to a card some days later. */
export function refund(world: World, agency: Agency, charge: Charge) {
  agency.charges.change(charge, { status: 'refunded', refundedTs: world.clock.now() })
  const method = agency.paymentMethods.find(charge.paymentMethodId)
  if (method?.brand !== 'wallet') return
  const trip = agency.requests.find(charge.requestId)
  moveBalance(world, agency, method, {
    type: 'refund',
    amountChanged: charge.amount,
    tripRequestedPickupTs: trip?.requestedPickupTs ?? null,
  })
}
