import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { ConnectedAccountType } from '@quillon/api-client/vocabulary/paymentMethod'

import { getShortPaymentMethodName } from '@/app-screens/payments/rules/paymentMethodName'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { st } from '@/locales'

export type PaymentMethodsById = ReadonlyMap<string, PaymentMethod>

const digitsSeparator = ' •••• '

export const getWalletName = () =>
  PaymentMethodTypeStore.walletPaymentMethodType?.name ?? st.common.paymentTypes.wallet()

/** What a trip or a charge was paid with. Without a method it was paid on board. */
export function getPaymentMethodName(id: string | null, methodsById: PaymentMethodsById): string {
  if (!id) {
    return (
      PaymentMethodTypeStore.defaultPaymentMethodType?.name ??
      st.screens.selectPaymentMethod.cashTitle()
    )
  }
  const method = methodsById.get(id)
  if (!method) return st.screens.viewFarePass.unknownPaymentMethod()
  return method.connectedAccountType === ConnectedAccountType.Wallet
    ? getWalletName()
    : getShortPaymentMethodName(method, digitsSeparator)
}
