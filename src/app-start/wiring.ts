import { listenToFailures } from '@/app-core/clients/failures'
import { HostStore } from '@/app-core/clients/HostStore'
import { StoreManager } from '@/app-core/persistence/StoreManager'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { handleResetToLoginOnAuthError } from '@/app-core/session/handleResetToLoginOnAuthError'

/*
 * The session, the clients and the stores need one another. Each knows only what stands below it,
 * and this file, loaded once at the start, hands it the rest.
 */

StoreManager.manage({
  persisted: [HostStore, AuthenticatorHelper],
  accountBound: [queryClient, AuthenticatorHelper],
})

listenToFailures({
  onLoginRefused() {
    // Whoever is leaving needs not be told.
    if (!AuthenticatorHelper.isSigningOut) handleResetToLoginOnAuthError()
  },
  onNoAnswer: () => undefined,
})
