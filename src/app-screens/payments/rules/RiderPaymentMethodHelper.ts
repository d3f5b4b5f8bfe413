import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { PaymentMethodTypeRecord } from '@quillon/api-client/records/paymentMethodType'

import { findBrand } from './brands'
import { buildPaymentMethodList } from './buildPaymentMethodList'
import { buildDefaultPaymentMethod, type DefaultChoice } from './defaultChoice'
import { getShortPaymentMethodName } from './paymentMethodName'
import {
  getPaymentMethodTypeDescription,
  getProviderTypeFromBrand,
  isPaymentMethodTypeEnabledForRider,
} from './paymentTypeRules'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

/** What can be chosen to pay with: a saved method, a type that needs none, or the default. */
export type PaymentChoice = PaymentMethod | PaymentMethodTypeRecord | DefaultChoice

/** The ways in which the rider can pay. */
export const RiderPaymentMethodHelper = {
  buildPaymentMethodList,
  buildDefaultPaymentMethod,
  getShortPaymentMethodName,
  getPaymentMethodTypeDescription,
  getProviderTypeFromBrand,
  isPaymentMethodTypeEnabledForRider,

  getCardViewIconKey: ({ brand }: Pick<PaymentMethod, 'brand'>) => findBrand(brand)?.cardIcon,

  /** Some callers keep one id only, be it a method's or a type's. */
  getCurrentPaymentMethod: (
    paymentMethodId?: string | null,
    paymentMethodTypeId?: string | null,
  ): PaymentChoice =>
    PaymentMethodTypeStore.getPaymentMethodType(paymentMethodId) ??
    PaymentMethodStore.getPaymentMethodById(paymentMethodId) ??
    PaymentMethodTypeStore.getPaymentMethodType(paymentMethodTypeId) ??
    PaymentMethodStore.defaultPaymentMethod ??
    buildDefaultPaymentMethod(
      false,
      // Who usually pays by card mustn't pay in cash because nobody knows it.
      PaymentMethodStore.fetchPaymentMethods.isMissing
        ? null
        : PaymentMethodTypeStore.cashPaymentMethodType,
    ),
}
