import { useRiderGroupIds } from '@/app-screens/group-memberships/queries/useListGroupMembershipsQuery'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { useStoreQuery } from '@/design-system/states/useStoreQuery'

import { PaymentMethodStore } from './stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from './stores/PaymentMethodTypeStore'
import { isPaymentAwaited } from './stores/paymentReadings'

const noGroups: string[] = []

/** Riders don't wait for long for the services: only what these accept depends on them. */
const areStoresLoaded = () =>
  (PaymentMethodStore.isLoaded &&
    PaymentMethodTypeStore.isLoaded &&
    !ServiceStore.update.isAwaited) ||
  undefined

const loadStores = () =>
  Promise.all([
    PaymentMethodStore.fetchPaymentMethods(),
    PaymentMethodTypeStore.fetchPaymentMethodTypes(),
    ServiceStore.isLoaded || ServiceStore.update(),
  ])

/**
 * What decides how a rider can pay. The session loads it at its start; a screen loads what is missing,
 * and with `isRefreshed` all of it whenever the rider comes to it.
 */
export function usePaymentData({ isRefreshed = false } = {}) {
  const groups = useRiderGroupIds()
  return {
    /** For `LoadedContent`. */
    query: useStoreQuery({
      read: areStoresLoaded,
      load: loadStores,
      isAwaited: isPaymentAwaited,
      isRefreshed,
    }),
    /** Until they are known, the rider counts as being in none. */
    riderGroupIds: groups.data ?? noGroups,
    areGroupsKnown: groups.isSuccess,
  }
}
