import { errorNameIs } from '@quillon/error-types/errorNameIs'

import { doOnce } from '@/app-core/clients/doOnce'

import { listSavedMethods } from './listSavedMethods'
import { PaymentMethodStore } from './PaymentMethodStore'

/** Takes a saved method out of the rider's account; one that is gone already counts as removed. */
export const removePaymentMethod = (id: string) =>
  doOnce({
    name: `remove paymentMethods/${id}`,
    async send({ paymentMethods }) {
      try {
        await paymentMethods.del(id)
      } catch (error) {
        if (!errorNameIs(error, 'NotFoundError')) throw error
      }
      return true
    },
    find: async (read) =>
      (await listSavedMethods(read)).every((method) => method.id !== id) || undefined,
    onEffect: () => PaymentMethodStore.fetchPaymentMethods(),
  })
