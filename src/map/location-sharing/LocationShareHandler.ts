import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { LocationStore } from '@/app-core/location/LocationStore'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'

import { useAutomaticLocationSharing } from './useAutomaticLocationSharing'

/** The driver finds the rider more easily, but may know the position only shortly before the pickup. */
const maySharePosition = () =>
  RequestStore.isRequestWithinLocationSharingThreshold &&
  LocationStore.isLocationSharingEnabled &&
  LocationStore.canShowCurrentLocation &&
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderLocationSharing) &&
  Boolean(AuthenticatorHelper.userOrgToken) &&
  AuthenticatorHelper.isFullUser(AuthenticatorHelper.rider)

function maySharePositionNow() {
  RequestStore.tick()
  return maySharePosition()
}

/** Shares the rider's position with the driver who is about to arrive. */
export function LocationShareHandler() {
  const requestId = useObserverSelector(() => RequestStore.activeRequest?.id ?? '')
  const isAllowed = useObserverSelector(maySharePosition)
  useAutomaticLocationSharing({
    requestId,
    enabled: isAllowed && requestId !== '',
    isStillAllowed: maySharePositionNow,
  })
  return null
}
