/*
 * Lets riders pay into a wallet, have it topped up automatically and read its transactions. The
 * wallet is an ordinary payment method of the brand `wallet`, found anew for each call, and its
 * automatic top-up is a field on that record. Both ways of paying in pass the same check of the
 * organisation's limits before anything is stored.
 */
import { z } from 'zod'

import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { PaymentMethodTypeRecord } from '@quillon/api-client/records/paymentMethodType'
import type { WalletAutoTopUp, WalletTransaction } from '@quillon/api-client/records/wallet'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { ForbiddenError } from '@quillon/error-types/accessErrors'
import { NotFoundError } from '@quillon/error-types/NotFoundError'
import { ConflictError, ValidationError } from '@quillon/error-types/requestErrors'

import { answer } from '../core/answer'
import { preparePayment } from '../core/pay'
import { moveBalance } from '../core/wallet'
import type { Agency } from '../core/World'
import { addWallet } from '../worlds/builders/payment'

/**
 * Only a valid wallet counts. Should there be several, the one added first is taken; without one
 * the result is undefined, and callers must handle that.
 */
const walletOf = (agency: Agency, rider: { id: string }): PaymentMethod | undefined =>
  agency.paymentMethods.where({ userId: rider.id, brand: 'wallet', status: 'valid' })[0]

/** The organisation's limits hold for whoever pays in. */
function checkTopUp({ paymentProvider }: PaymentMethodTypeRecord, amount: number, balance: number) {
  if (paymentProvider?.type !== 'wallet') throw new ValidationError('This type has no balance')
  // Without settings the minimum is 0 and there is no maximum.
  const { minTopUp = 0, maxBalance } = paymentProvider.config?.clientSafe ?? {}
  if (amount < minTopUp) throw new ValidationError('The amount is too small')
  // A maximum of 0 counts as no limit. With a maximum of 5000 and a balance of 4000, adding 1000
  // passes, as the limit itself may be reached, and adding 1001 is refused.
  if (maxBalance && balance + amount > maxBalance) {
    throw new ValidationError('The balance would be too high')
  }
}

/** The balance that riders pay in beforehand. */
export const wallet = [
  answer('GET /paymentMethods/walletTransactions', {
    query: { paymentMethodId: z.uuid() },
    reply({ agency, rider, query }): { data: WalletTransaction[] } {
      // Asking with the rider's id makes somebody else's payment method as unknown as one that
      // doesn't exist: both end in a 404.
      const { id } = agency.paymentMethods.get(query.paymentMethodId, { userId: rider.id })
      return { data: agency.walletTransactions.get(id) ?? [] }
    },
  }),

  answer('POST /paymentMethods/wallet/addBalance', {
    body: {
      userId: z.uuid(),
      amountToAdd: z.int().min(1),
      chargePaymentMethodId: z.uuid(),
      walletPaymentMethodTypeId: z.uuid(),
      createdInterface: z.enum(CreatedInterface),
    },
    status: 200,
    reply({ world, agency, rider, body }) {
      const { amountToAdd: amount, chargePaymentMethodId: paymentMethodId } = body
      if (body.userId !== rider.id) throw new ForbiddenError()
      const type = agency.paymentMethodTypes.get(body.walletPaymentMethodTypeId)
      const known = walletOf(agency, rider)
      // A rider without a wallet passes here, since an id never equals undefined.
      if (paymentMethodId === known?.id) throw new ValidationError('A wallet cannot pay for itself')
      // The limits are checked before a wallet is added, so a refused first payment leaves no
      // empty wallet behind. A wallet that doesn't exist yet counts as a balance of 0.
      checkTopUp(type, amount, known?.balance ?? 0)
      const price = { amount, currency: agency.organization.currency }
      const { take } = preparePayment(world, agency, rider, { paymentMethodId }, price)

      // The first top-up creates the wallet. This must come before the payment is taken, which is
      // told the wallet's id.
      const filled = known ?? addWallet(world, agency, rider, type)
      take({ walletId: filled.id })
      const balance = moveBalance(world, agency, filled, { type: 'topUp', amountChanged: amount })
      return { balance, walletPaymentMethodId: filled.id }
    },
  }),

  answer('POST /paymentMethods/wallet/autoTopUp', {
    body: {
      userId: z.uuid(),
      paymentMethodId: z.uuid(),
      amount: z.int().min(1),
      triggerAmount: z.int().min(1),
      hasRiderAgreed: z.literal(true),
      createdInterface: z.enum(CreatedInterface),
    },
    status: 201,
    reply({ world, agency, rider, body }): WalletAutoTopUp {
      if (body.userId !== rider.id) throw new ForbiddenError()
      const filled = walletOf(agency, rider)
      if (!filled) throw new NotFoundError('paymentMethod')
      // One automatic top-up at a time: the old one has to be deleted before another can be set
      // up.
      if (filled.walletAutoTopUp) throw new ConflictError()
      const card = agency.paymentMethods.get(body.paymentMethodId, { userId: rider.id })
      if (card.connectedAccountType !== 'stripe') throw new ValidationError('Only cards can pay')
      const type = agency.paymentMethodTypes.get(filled.paymentMethodTypeId)
      // The top-up is judged as if the balance stood at the trigger amount: with a trigger of 500
      // and an amount of 2000, a maximum below 2500 refuses it.
      checkTopUp(type, body.amount, body.triggerAmount)
      const walletAutoTopUp = {
        ...world.stamp(),
        ...body,
        walletId: filled.id,
        creatorId: rider.id,
      }
      agency.paymentMethods.change(filled, { walletAutoTopUp })
      return walletAutoTopUp
    },
  }),

  answer('DELETE /paymentMethods/wallet/autoTopUp/:id', {
    reply({ agency, rider, params }) {
      const filled = walletOf(agency, rider)
      // A rider without a wallet, a wallet without a top-up and a different id all end in the same
      // 404.
      if (filled?.walletAutoTopUp?.id !== params.id) throw new NotFoundError('walletAutoTopUp')
      // It has to be null, because `change` skips undefined fields and would leave the top-up in
      // place.
      agency.paymentMethods.change(filled, { walletAutoTopUp: null })
    },
  }),
]
