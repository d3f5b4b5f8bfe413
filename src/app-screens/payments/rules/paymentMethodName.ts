import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { ConnectedAccountType } from '@quillon/api-client/vocabulary/paymentMethod'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

import { brands, findBrand } from './brands'
import { VirtualConnectedAccountType, type DefaultChoice } from './defaultChoice'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

type Named = Pick<PaymentMethod, 'connectedAccountType' | 'brand' | 'last4Digits' | 'balance'>

const bullet = ' • '

/** Leaves out what a method doesn't have, such as the digits of a transit account. */
export const joinName = (parts: (string | null | undefined)[], separator = bullet) =>
  parts.filter(Boolean).join(separator)

/** A method as lists name it: "Visa • 4242", "Wallet • $12.50" or "Cash". */
export function getShortPaymentMethodName(
  method: Named | DefaultChoice,
  separator = bullet,
): string {
  const { defaultPaymentMethodType, walletPaymentMethodType } = PaymentMethodTypeStore
  if (method.connectedAccountType === VirtualConnectedAccountType.Default) {
    return defaultPaymentMethodType?.name ?? st.screens.selectPaymentMethod.cashTitle()
  }
  if (method.connectedAccountType !== ConnectedAccountType.Wallet) {
    const { name } = findBrand(method.brand) ?? brands.unknown
    return joinName([name, method.last4Digits], separator)
  }
  // None while the rider signs out.
  const currency = AuthenticatorHelper.organization?.currency
  const balance = currency && CurrencyHelper.format(method.balance ?? 0, currency)
  return joinName([walletPaymentMethodType?.name ?? brands.wallet.name, balance], separator)
}
