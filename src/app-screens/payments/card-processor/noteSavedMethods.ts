import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { ConnectedAccountType } from '@quillon/api-client/vocabulary/paymentMethod'

import { noteSession } from '@/app-core/session/noteSession'

import { listSavedMethods } from '../stores/listSavedMethods'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'

const attempts = 5
const secondsBetween = 1

/**
 * Notes which methods the rider has, before another one is saved at the card processor. What it gives
 * finds the new one afterwards: the platform may hear of it late. Fails when the methods can't be read,
 * as an old card must never pass for the new one.
 */
export async function noteSavedMethods(): Promise<() => Promise<PaymentMethod | undefined>> {
  const isSameSession = noteSession()
  const knownIds = (await listSavedMethods()).map(({ id }) => id)

  return async () => {
    for (let attempt = 0; attempt < attempts; attempt++) {
      if (attempt) await new Promise((resolve) => setTimeout(resolve, secondsBetween * 1000))
      if (!isSameSession()) return undefined
      await PaymentMethodStore.fetchPaymentMethods()
      const [newest] = PaymentMethodStore.paymentMethods
        .filter(
          ({ id, connectedAccountType }) =>
            connectedAccountType === ConnectedAccountType.Stripe && !knownIds.includes(id),
        )
        .sort((one, other) => other.createdAt - one.createdAt)
      if (newest) return newest
    }
    return undefined
  }
}
