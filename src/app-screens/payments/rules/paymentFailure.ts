import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { showAlert } from '@/device/alert'
import { st } from '@/locales'

/** Why a purchase can fail without a fault of anyone's. */
export const PaymentFailureType = defineEnum([
  'PriceChange',
  'PaymentMethodError',
  'HandleActionError',
])
export type PaymentFailureType = EnumValue<typeof PaymentFailureType>

/** With the text that riders read. */
export type PaymentFailureReason = { type: PaymentFailureType; message: string }

const getDefaultMessage = (type: PaymentFailureType) =>
  ({
    PriceChange: st.payments.paymentErrorPriceChange,
    PaymentMethodError: st.payments.paymentErrorPaymentMethod,
    HandleActionError: st.payments.paymentErrorHandleAction,
  })[type]()

export const buildPaymentFailure = (
  type: PaymentFailureType,
  message = getDefaultMessage(type),
): PaymentFailureReason => ({ type, message })

/** Without success, why: for the rider to read. */
export type PurchaseResult<Value> =
  { success: true; value: Value } | { success: false; reason: PaymentFailureReason }

/** What a purchase has brought; fails with the reason if that is nothing. */
export function getPurchased<Value>(result: PurchaseResult<Value>): Value {
  if (!result.success) throw new PaymentFlowExpectedError(result.reason)
  return result.value
}

export function showPaymentFailure({ message }: PaymentFailureReason) {
  showAlert(st.payments.paymentErrorTitle(), message, [{ text: st.common.alertOk() }], {
    cancelable: false,
  })
}

/** What callers throw when a purchase failed for one of these reasons. */
export class PaymentFlowExpectedError extends Error {
  override readonly name = 'PaymentFlowError'

  constructor(readonly reason: PaymentFailureReason) {
    super(reason.message)
  }

  showAlert() {
    showPaymentFailure(this.reason)
  }
}
