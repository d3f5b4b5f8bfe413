import { reaction } from 'mobx'
import { useEffect } from 'react'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Brings the stores and the open screens what an outage has kept from them. */
export function useReloadAfterOutage() {
  useEffect(
    () =>
      reaction(
        () => ApiStore.connected,
        (isConnected) => {
          if (isConnected) reload()
        },
      ),
    [],
  )
}

function reload() {
  if (AuthenticatorHelper.isAuthenticated()) void AuthenticatorHelper.refreshSessionStores()
  // The query cache asks again after a lost network, but doesn't know of a platform that was down.
  void queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.status === 'error',
  })
}
