import { makeAutoObservable, observableRef } from 'mobx'

import type {
  PaymentMethodTypeRecord,
  PaymentProvider,
} from '@quillon/api-client/records/paymentMethodType'
import {
  PaymentMethodTypeConfigType,
  PaymentMethodTypeStatus,
} from '@quillon/api-client/vocabulary/paymentMethod'
import { PaymentProviderType } from '@quillon/api-client/vocabulary/paymentProvider'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { numberQuestions } from '@/app-core/session/numberQuestions'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'

/** A provider of one type, with that type's settings. */
type PaymentProviderOf<Type extends PaymentProviderType> = Extract<PaymentProvider, { type?: Type }>

/**
 * The ways to pay that the organisation accepts in this app. A type with a provider is paid with a
 * saved method; one without is a choice by itself, such as cash on board.
 */
export class PaymentMethodTypeStoreClass {
  readonly name = 'PaymentMethodTypeStore'

  /** The types have been read since the rider signed in. */
  isLoaded = false
  paymentMethodTypes: readonly PaymentMethodTypeRecord[] = []

  private readonly ask = numberQuestions()

  constructor() {
    makeAutoObservable<this, 'ask'>(this, {
      name: false,
      paymentMethodTypes: observableRef,
      ask: false,
    })
  }

  /* The first type of each kind, or null */

  get defaultPaymentMethodType() {
    return this.findType(({ isDefault }) => isDefault)
  }

  get cashPaymentMethodType() {
    return this.findType(
      ({ configType, paymentProviderId, purchaseButtonEnabled }) =>
        configType === PaymentMethodTypeConfigType.None &&
        !paymentProviderId &&
        !purchaseButtonEnabled,
    )
  }

  get ticketPaymentMethodType() {
    return this.findType(({ configType }) => configType === PaymentMethodTypeConfigType.Ticket)
  }

  get walletPaymentMethodType() {
    return this.findTypeOfProvider(PaymentProviderType.Wallet)
  }

  get cardPaymentMethodType() {
    return this.findTypeOfProvider(PaymentProviderType.Stripe)
  }

  get nimocaPaymentMethodType() {
    return this.findTypeOfProvider(PaymentProviderType.Nimoca)
  }

  getPaymentMethodType(id: string | null | undefined): PaymentMethodTypeRecord | null {
    return this.findType((type) => type.id === id)
  }

  /* Providers, in the order of the types */

  /** Those of the given types, or all. */
  getAllPaymentProvidersByType<Type extends PaymentProviderType = PaymentProviderType>(
    types?: Type | readonly Type[],
  ): PaymentProviderOf<Type>[] {
    const wanted: readonly PaymentProviderType[] | undefined = types && [types].flat()
    return this.paymentMethodTypes
      .flatMap(({ paymentProvider }) => paymentProvider ?? [])
      .filter(
        (provider): provider is PaymentProviderOf<Type> =>
          !wanted || (provider.type !== undefined && wanted.includes(provider.type)),
      )
  }

  /** One entry for each payment method type, so that a type of provider can come twice. */
  getAllPaymentProvidersType(): PaymentProviderType[] {
    return this.getAllPaymentProvidersByType().flatMap(({ type }) => type ?? [])
  }

  getPaymentProviderByType<Type extends PaymentProviderType>(
    type: Type,
  ): PaymentProviderOf<Type> | null {
    return this.getAllPaymentProvidersByType(type)[0] ?? null
  }

  /* Changes */

  /** Never fails: the types then stay as they were. */
  async fetchPaymentMethodTypes(): Promise<void> {
    if (!AuthenticatorHelper.userOrgToken) return
    const isCurrent = this.ask()
    try {
      const query = {
        status: PaymentMethodTypeStatus.Active,
        availableToInterface: WebViewHelper.getCreatedInterface(),
      }
      const { paymentMethodTypes } = ApiClientBuilder.build()
      const { data } = await paymentMethodTypes.list(query, true)
      if (isCurrent()) this.setPaymentMethodTypes(data)
    } catch (error) {
      Logger.error('Failed to fetch payment method types', { error })
    }
  }

  clear() {
    this.isLoaded = false
    this.paymentMethodTypes = []
  }

  private setPaymentMethodTypes(types: readonly PaymentMethodTypeRecord[]) {
    this.paymentMethodTypes = types
    this.isLoaded = true
  }

  private findType(fits: (type: PaymentMethodTypeRecord) => boolean) {
    return this.paymentMethodTypes.find(fits) ?? null
  }

  private findTypeOfProvider(type: PaymentProviderType) {
    return this.findType(({ paymentProvider }) => paymentProvider?.type === type)
  }
}

export const PaymentMethodTypeStore = new PaymentMethodTypeStoreClass()
