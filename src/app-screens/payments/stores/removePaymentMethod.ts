import { PaymentMethodStatus } from '@quillon/api-client/vocabulary/paymentMethod'
import { errorNameIs } from '@quillon/error-types/errorNameIs'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds, readSeconds } from '@/app-core/clients/timeouts'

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
    async look() {
      const { paymentMethods } = ApiClientBuilder.build({ timeoutSeconds: readSeconds })
      const { data } = await paymentMethods.list({ status: PaymentMethodStatus.Valid }, true)
      return data.every((method) => method.id !== id) || undefined
    },
  })
  await PaymentMethodStore.fetchPaymentMethods()
}
