import { usePathname } from 'expo-router'
import { useEffect, useRef } from 'react'

import { LocationStore } from '@/app-core/location/LocationStore'
import { useObserverSelector } from '@/app-core/observing/useObserverSelector'
import { routeTo } from '@/app-core/routing/navigation'
import { findRouteArea } from '@/app-core/routing/routeAreas'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

/** Lets the rider see where the app has opened. */
const openDelay = 1000

const canAskForLocation = () =>
  Boolean(AuthenticatorHelper.rider && AuthenticatorHelper.userOrgToken) &&
  LocationStore.isPermissionInitialized() &&
  !LocationStore.isPermissionsRequestBlocked &&
  !LocationStore.canShowCurrentLocation

/** Asks a signed-in rider once to let the app know the position. */
export function LocationRequestModalWatcher() {
  // Riders are signed in already while they fill in the profile form, which this must not cover.
  const isSigningIn = findRouteArea(usePathname()) === 'signIn'
  const canAsk = useObserverSelector(canAskForLocation) && !isSigningIn
  const hasAsked = useRef(false)

  useEffect(() => {
    if (!canAsk || hasAsked.current) return
    const timer = setTimeout(() => {
      hasAsked.current = true
      routeTo('ShareLiveLocationModal')
    }, openDelay)
    return () => clearTimeout(timer)
  }, [canAsk])
  return null
}
