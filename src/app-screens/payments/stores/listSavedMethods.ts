import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { PaymentMethodStatus } from '@quillon/api-client/vocabulary/paymentMethod'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'

/** The rider's payment methods that are still valid, as the platform holds them now. */
export async function listSavedMethods(
  { paymentMethods } = ApiClientBuilder.build(),
): Promise<PaymentMethod[]> {
  const { data } = await paymentMethods.list({ status: PaymentMethodStatus.Valid }, true)
  return data
}
