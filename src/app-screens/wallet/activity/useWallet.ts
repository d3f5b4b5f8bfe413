import { useCallback, useState } from 'react'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { usePaymentData } from '@/app-screens/payments'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { st } from '@/locales'

const readActivity = () =>
  PaymentMethodStore.areTransactionsLoaded ? PaymentMethodStore.walletTransactions : undefined

/** The wallet and its activity, read anew whenever the rider comes to them. */
export function useWallet() {
  const methods = usePaymentData({ isRefreshed: true })
  const rows = useObserverSelector(readActivity)
  const [isFetching, setFetching] = useState(true)

  const refetch = useCallback(async () => {
    setFetching(true)
    await PaymentMethodStore.getWalletTransactions()
    setFetching(false)
  }, [])
  // A wallet that has only just been found has its activity asked for then.
  const walletId = useObserverSelector(() => PaymentMethodStore.getWallet()?.id)
  useFocusCallback(() => void refetch(), [walletId])

  return {
    query: methods.query,
    activity: {
      data: rows,
      error: isFetching ? null : { message: st.errors.errorOccurred() },
      isFetching,
      refetch,
    },
    isLoading: methods.isFetching || isFetching,
  }
}
