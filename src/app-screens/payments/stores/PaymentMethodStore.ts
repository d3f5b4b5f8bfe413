import { makeAutoObservable, observableRef } from 'mobx'

import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { WalletTransaction } from '@quillon/api-client/records/wallet'
import { ConnectedAccountType } from '@quillon/api-client/vocabulary/paymentMethod'
import type { StripePaymentMethodType } from '@quillon/api-client/vocabulary/paymentProvider'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { repeatReading } from '@/app-core/clients/repeatReading'
import { Constants } from '@/app-core/configuration/Constants'
import { isAnswerUnclear } from '@/app-core/errors/actionErrors'
import { Logger } from '@/app-core/logging/Logger'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'
import { numberQuestions } from '@/app-core/session/numberQuestions'

import { listSavedMethods } from './listSavedMethods'

/** What the signed-in rider pays with: the saved methods that are still valid, and the wallet. */
export class PaymentMethodStoreClass {
  readonly name = 'PaymentMethodStore'

  /** In the platform's order. */
  paymentMethods: readonly PaymentMethod[] = []
  walletTransactions: readonly WalletTransaction[] = []
  /** Whose activity that is: null stands for a rider without a wallet, undefined for nothing read yet. */
  private activityWalletId?: string | null = undefined

  /** A screen then shows what it had. */
  readonly fetchPaymentMethods = repeatReading(
    'the payment methods',
    listSavedMethods,
    (methods) => {
      this.paymentMethods = methods
    },
  )

  private readonly askForTransactions = numberQuestions()

  constructor() {
    makeAutoObservable<this, 'askForTransactions'>(this, {
      name: false,
      paymentMethods: observableRef,
      walletTransactions: observableRef,
      fetchPaymentMethods: false,
      askForTransactions: false,
    })
  }

  /** The methods have been read since the rider signed in. */
  get isLoaded(): boolean {
    return this.fetchPaymentMethods.isAnswered
  }

  /** None when the rider pays on board. */
  get defaultPaymentMethod(): PaymentMethod | null {
    return this.paymentMethods.find((method) => method.default) ?? null
  }

  /** The card that a purchase starts from. */
  get defaultStripePaymentMethodId(): string | null {
    const isStripe = (method: PaymentMethod | null) =>
      method?.connectedAccountType === ConnectedAccountType.Stripe
    const method = isStripe(this.defaultPaymentMethod)
      ? this.defaultPaymentMethod
      : this.paymentMethods.find(isStripe)
    return method?.id ?? null
  }

  getPaymentMethodById(id: string | null | undefined): PaymentMethod | null {
    return this.paymentMethods.find((method) => method.id === id) ?? null
  }

  getWallet(): PaymentMethod | null {
    return (
      this.paymentMethods.find(
        ({ connectedAccountType }) => connectedAccountType === ConnectedAccountType.Wallet,
      ) ?? null
    )
  }

  /** Whether the activity of the present wallet has been read. */
  get areTransactionsLoaded(): boolean {
    return this.activityWalletId === (this.getWallet()?.id ?? null)
  }

  /** Never fails: a screen then shows what it had. */
  async getWalletTransactions(): Promise<void> {
    const wallet = this.getWallet()
    const isCurrent = this.askForTransactions()
    if (!wallet) {
      if (isCurrent()) this.setWalletTransactions(null, [])
      return
    }
    try {
      const query = { paymentMethodId: wallet.id }
      const { paymentMethods } = ApiClientBuilder.build()
      const { data } = await paymentMethods.getWalletTransactions(query)
      if (isCurrent()) this.setWalletTransactions(wallet.id, data)
    } catch (error) {
      Logger.error('Error while getting wallet transactions', { error })
    }
  }

  /* Changes */

  /** Never fails: the default then stays as it was. */
  async setDefault(defaultPaymentMethodId: string): Promise<void> {
    if (!AuthenticatorHelper.userOrgToken) return
    const isSameSession = noteSession()
    try {
      const { users } = ApiClientBuilder.build()
      const rider = await users.patchMeRider({ defaultPaymentMethodId })
      if (!isSameSession()) return
      AuthenticatorHelper.setRider(rider)
      this.updateDefaultPaymentMethod(defaultPaymentMethodId)
    } catch (error) {
      Logger.error('Error while setting default payment method', { error })
    }
  }

  /** Marks the default that the platform already knows; null stands for paying on board. */
  updateDefaultPaymentMethod(id: string | null) {
    this.paymentMethods = this.paymentMethods.map((method) => ({
      ...method,
      default: method.id === id,
    }))
  }

  /**
   * Links a card by its complete number. Gives the new method's id, or null when it failed: without a
   * clear answer the rider's methods tell.
   */
  async createNimoca(nimocaId: string): Promise<string | null> {
    try {
      const { id } = await ApiClientBuilder.build().connectedAccounts.postNimoca(nimocaId)
      await this.fetchPaymentMethods()
      return id ?? null
    } catch (error) {
      Logger.error('Error while creating Nimoca payment method', { error })
      if (!isAnswerUnclear(error)) return null
      await this.fetchPaymentMethods()
      return this.paymentMethods.find(({ externalId }) => externalId === nimocaId)?.id ?? null
    }
  }

  /** Opens a page of the card processor that adds a method of this kind. */
  async createStripeSession(type: StripePaymentMethodType): Promise<string> {
    const { connectedAccounts } = ApiClientBuilder.build()
    const { sessionId } = await connectedAccounts.postStripeSession({
      paymentMethodTypes: [type],
      successUrl: getCheckoutUrl('success', 'success%26sc_sid={CHECKOUT_SESSION_ID}'),
      cancelUrl: getCheckoutUrl('cancel', 'cancel'),
    })
    return sessionId
  }

  /** The platform has told of it elsewhere. */
  setWalletBalance(balance: number) {
    const wallet = this.getWallet()
    this.paymentMethods = this.paymentMethods.map((method) =>
      method === wallet ? { ...method, balance } : method,
    )
  }

  clear() {
    this.paymentMethods = []
    this.walletTransactions = []
    this.activityWalletId = undefined
  }

  private setWalletTransactions(id: string | null, transactions: readonly WalletTransaction[]) {
    this.activityWalletId = id
    this.walletTransactions = transactions
  }
}

/** The app recognises these addresses when the card processor's page leads to them. */
function getCheckoutUrl(path: string, outcome: string): string {
  if (!Constants.WEB_HOST) throw new Error('WEB_HOST is missing from configuration')
  return `${Constants.WEB_HOST}/${path}?sc_checkout=${outcome}`
}

export const PaymentMethodStore = new PaymentMethodStoreClass()
