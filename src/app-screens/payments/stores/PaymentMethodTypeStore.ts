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
import { repeatReading } from '@/app-core/clients/repeatReading'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'

/** A provider of one type, with that type's settings. */
type PaymentProviderOf<Type extends PaymentProviderType> = Extract<PaymentProvider, { type?: Type }>

/**
 * The ways to pay that the organisation accepts in this app. A type with a provider is paid with a
 * saved method; one without is a choice by itself, such as cash on board.
 */
export class PaymentMethodTypeStoreClass {
  readonly name = 'PaymentMethodTypeStore'

  paymentMethodTypes: readonly PaymentMethodTypeRecord[] = []

  readonly fetchPaymentMethodTypes = repeatReading('the ways to pay', listTypes, ({ data }) => {
    this.paymentMethodTypes = data
  })

  constructor() {
    makeAutoObservable(this, {
      name: false,
      paymentMethodTypes: observableRef,
      fetchPaymentMethodTypes: false,
    })
  }

  /** The types have been read since the rider signed in. */
  get isLoaded(): boolean {
    return this.fetchPaymentMethodTypes.isAnswered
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

  clear() {
    this.paymentMethodTypes = []
  }

  private findType(fits: (type: PaymentMethodTypeRecord) => boolean) {
    return this.paymentMethodTypes.find(fits) ?? null
  }

  private findTypeOfProvider(type: PaymentProviderType) {
    return this.findType(({ paymentProvider }) => paymentProvider?.type === type)
  }
}

const listTypes = () =>
  ApiClientBuilder.build().paymentMethodTypes.list(
    {
      status: PaymentMethodTypeStatus.Active,
      availableToInterface: WebViewHelper.getCreatedInterface(),
    },
    true,
  )

export const PaymentMethodTypeStore = new PaymentMethodTypeStoreClass()
