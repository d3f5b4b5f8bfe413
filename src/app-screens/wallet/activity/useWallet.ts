import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { usePaymentData } from '@/app-screens/payments'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { useStoreQuery } from '@/design-system/states/useStoreQuery'

const readActivity = () =>
  PaymentMethodStore.areTransactionsLoaded ? PaymentMethodStore.walletTransactions : undefined
const loadActivity = () => PaymentMethodStore.getWalletTransactions()

/** The wallet and its activity, read anew whenever the rider comes to them. */
export function useWallet() {
  const { query } = usePaymentData({ isRefreshed: true })
  const activity = useStoreQuery({
    read: readActivity,
    load: loadActivity,
    isRefreshed: true,
    // A wallet that has only just been found has its activity asked for then.
    subject: useObserverSelector(() => PaymentMethodStore.getWallet()?.id),
  })
  return { query, activity, isLoading: query.isFetching || activity.isFetching }
}
