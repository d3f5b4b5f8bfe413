/*
 * Handles riders' payment methods, their wallets and the payment types on offer. Records go
 * through the built methods, whereas wallet calls use fixed words in the path and carry their ids
 * in the query or the body.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery } from '@quillon/http-client-utils/listing'

import { bodyOf } from './bodyOf'
import type { PaymentMethod } from '../records/paymentMethod'
import type { PaymentMethodTypeRecord } from '../records/paymentMethodType'
import type { WalletTransaction } from '../records/wallet'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type { PaymentMethodStatus, PaymentMethodTypeStatus } from '../vocabulary/paymentMethod'

/**
 * Two kinds of id meet here: the paying side names a stored payment method, while the wallet side
 * names a payment method type.
 */
export type WalletTopUp = {
  userId: string
  amountToAdd: number
  /** The method that pays. */
  chargePaymentMethodId: string
  walletPaymentMethodTypeId: string
  createdInterface: CreatedInterface
}

/** A rider's own cards, accounts and wallet. */
export class PaymentMethodResource extends GenericResource {
  /**
   * No post or patch is built here, in contrast to PaymentMethodTypeResource.
   */
  readonly get = this.buildGet<PaymentMethod>()
  readonly list = this.buildList<PaymentMethod, ListQuery & { status?: PaymentMethodStatus }>()
  readonly del = this.buildDel()

  async getWalletTransactions(params: {
    paymentMethodId: string
  }): Promise<{ data: WalletTransaction[] }> {
    // The payment method's id is sent in the query, not as a path segment.
    return bodyOf(this.agent.get(this.path('walletTransactions'), { params }))
  }

  async addBalance(topUp: WalletTopUp): Promise<{ balance: number }> {
    // The top-up is posted whole, so its field names are those the server receives.
    return bodyOf(this.agent.post(this.path('wallet', 'addBalance'), topUp))
  }
}

export type PaymentMethodTypeQuery = ListQuery & {
  status?: PaymentMethodTypeStatus
  availableToInterface?: CreatedInterface
}

/** The ways to pay that an organisation accepts. */
export class PaymentMethodTypeResource extends GenericResource {
  readonly get = this.buildGet<PaymentMethodTypeRecord>()
  readonly list = this.buildList<PaymentMethodTypeRecord, PaymentMethodTypeQuery>()
  readonly patch = this.buildPatch<PaymentMethodTypeRecord>()
  readonly post = this.buildPost<PaymentMethodTypeRecord>()
}
