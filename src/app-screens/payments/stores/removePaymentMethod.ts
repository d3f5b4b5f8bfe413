import { errorNameIs } from '@quillon/error-types/errorNameIs'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'

import { listSavedMethods } from './listSavedMethods'
import { PaymentMethodStore } from './PaymentMethodStore'

/** Takes a saved method out of the rider's account; one that is gone already counts as removed. */
export async function removePaymentMethod(id: string): Promise<void> {
  await doOnce(`remove paymentMethods/${id}`, {
    async send() {
      try {
        await ApiClientBuilder.build({ timeoutSeconds: busySeconds }).paymentMethods.del(id)
      } catch (error) {
        if (!errorNameIs(error, 'NotFoundError')) throw error
      }
      return true
    },
    look: async () => (await listSavedMethods()).every((method) => method.id !== id) || undefined,
  })
  await PaymentMethodStore.fetchPaymentMethods()
}
