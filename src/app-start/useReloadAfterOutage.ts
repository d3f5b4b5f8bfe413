import { reaction } from 'mobx'
import { useEffect } from 'react'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Brings the stores what an outage has kept from them. Screens' queries ask again by themselves. */
export function useReloadAfterOutage() {
  useEffect(
    () =>
      reaction(
        () => ApiStore.connected,
        (isConnected) => {
          if (isConnected && AuthenticatorHelper.isAuthenticated()) {
            void AuthenticatorHelper.refreshSessionStores()
          }
        },
      ),
    [],
  )
}
