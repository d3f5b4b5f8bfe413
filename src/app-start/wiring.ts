import { listenToFailures } from '@/app-core/clients/failures'
import { HostStore } from '@/app-core/clients/HostStore'
import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { LocationStore } from '@/app-core/location/LocationStore'
import { OnboardingStore } from '@/app-core/onboarding/OnboardingStore'
import { StoreManager } from '@/app-core/persistence/StoreManager'
import { NotificationsHelper } from '@/app-core/push/NotificationsHelper'
import { queryClient } from '@/app-core/queries/queryClient'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { handleResetToLoginOnAuthError } from '@/app-core/session/handleResetToLoginOnAuthError'

/*
 * The session, the clients and the stores need one another. Each knows only what stands below it,
 * and this file, loaded once at the start, hands it the rest.
 */

StoreManager.manage({
  persisted: [OnboardingStore, HostStore, LocationStore, AuthenticatorHelper],
  accountBound: [queryClient, AuthenticatorHelper],
})

AuthenticatorHelper.wire({
  getPosition: () => LocationStore.getCurrentLocationWithPermission(),
  refresh: [],
  afterRefresh: () => undefined,
  archivePushDevice: () => NotificationsHelper.archiveDevice(),
  hasRepresentees: () => false,
})

listenToFailures({
  onLoginRefused() {
    // Whoever is leaving needs not be told.
    if (!AuthenticatorHelper.isSigningOut) handleResetToLoginOnAuthError()
  },
  onNoAnswer: () => ApiStore.handleNetworkError(),
})
