import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'

import { SessionEndedError } from '@/app-core/errors/actionErrors'
import { noteSession } from '@/app-core/session/noteSession'
import { st } from '@/locales'

import { PaymentMethodStore } from './PaymentMethodStore'
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore'
import { buildPaymentFailure, PaymentFlowExpectedError } from '../rules/paymentFailure'

/**
 * The saved method that a purchase names; null pays on board, as without an id or with a type's.
 * A method that isn't known is looked for once more, as the app may have failed to load it: a ride
 * chosen to be paid by card must never become one paid in cash. Fails when there is none, before
 * anything is paid.
 */
export async function findPaymentMethod(
  id: string | null | undefined,
): Promise<PaymentMethod | null> {
  const find = () =>
    !id || PaymentMethodTypeStore.getPaymentMethodType(id)
      ? null
      : (PaymentMethodStore.getPaymentMethodById(id) ?? undefined)
  const known = find()
  if (known !== undefined) return known

  const isSameSession = noteSession()
  const answers = await Promise.all([
    PaymentMethodStore.fetchPaymentMethods(),
    PaymentMethodTypeStore.isLoaded || PaymentMethodTypeStore.fetchPaymentMethodTypes(),
  ])
  if (!isSameSession()) throw new SessionEndedError()
  const found = find()
  // What couldn't be read is no fault of this method.
  if (found === undefined && answers.includes(false)) throw new Error(st.errors.errorOccurred())
  if (found === undefined) {
    throw new PaymentFlowExpectedError(buildPaymentFailure('PaymentMethodError'))
  }
  return found
}
