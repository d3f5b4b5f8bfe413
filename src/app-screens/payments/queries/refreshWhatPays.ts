import { queryClient } from '@/app-core/queries/queryClient'

import { FarePassAllocationsQueryKey, PromoQueryKey } from './queryKeys'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'

/** Once a ride is paid for, promotions, passes or the wallet may be worth less. Riders needn't wait for it. */
export function refreshWhatPays() {
  void queryClient.invalidateQueries({ queryKey: PromoQueryKey })
  void queryClient.invalidateQueries({ queryKey: FarePassAllocationsQueryKey })
  void PaymentMethodStore.fetchPaymentMethods()
}
