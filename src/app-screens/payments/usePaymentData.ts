import { useCallback, useState } from 'react'

import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { useRiderGroupIds } from '@/app-screens/group-memberships/queries/useListGroupMembershipsQuery'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { st } from '@/locales'

import { PaymentMethodStore } from './stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from './stores/PaymentMethodTypeStore'

const noGroups: string[] = []

const areStoresLoaded = () =>
  PaymentMethodStore.isLoaded && PaymentMethodTypeStore.isLoaded && ServiceStore.isLoaded

/**
 * What decides how a rider can pay. The session loads it at its start; a screen loads what is missing,
 * and with `isRefreshed` all of it whenever the rider comes to it.
 */
export function usePaymentData({ isRefreshed = false } = {}) {
  const isLoaded = useObserverSelector(areStoresLoaded)
  const groups = useRiderGroupIds()
  const [isFetching, setFetching] = useState(true)

  const refetch = useCallback(async () => {
    setFetching(true)
    await Promise.all([
      PaymentMethodStore.fetchPaymentMethods(),
      PaymentMethodTypeStore.fetchPaymentMethodTypes(),
      ServiceStore.isLoaded || ServiceStore.update(),
    ])
    setFetching(false)
  }, [])
  useFocusCallback(() => {
    if (isRefreshed || !areStoresLoaded()) void refetch()
    else setFetching(false)
  })

  return {
    /** For `LoadedContent`. */
    query: {
      data: isLoaded || undefined,
      error: isFetching ? null : { message: st.errors.errorOccurred() },
      isFetching,
      refetch,
    },
    isFetching,
    /** Until they are known, the rider counts as being in none. */
    riderGroupIds: groups.data ?? noGroups,
    areGroupsKnown: groups.isSuccess,
  }
}
