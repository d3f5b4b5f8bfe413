import { PortalHost } from '@gorhom/portal'
import { useEffect } from 'react'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { LocationRequestModalWatcher } from '@/app-screens/share-live-location/LocationRequestModalWatcher'
import { ConfirmationModal } from '@/design-system/confirmation/ConfirmationModal'
import { PortalHosts } from '@/map/layout/portalHosts'
import { LocationShareHandler } from '@/map/location-sharing/LocationShareHandler'

import { UserIntegrityHandler } from './account-check/UserIntegrityHandler'
import { LostRides } from './active-trip/LostRides'
import { useActiveTripsNavigation } from './active-trip/useActiveTripsNavigation'
import { LegacyDeepLinkController } from './legacy-links/LegacyDeepLinkController'
import { RootStack } from './RootStack'
import { SplashEnd } from './SplashEnd'
import { SystemBar } from './SystemBar'
import { ThemeProvider } from './ThemeProvider'
import { useEarlyScreens } from './useEarlyScreens'
import { useReloadAfterOutage } from './useReloadAfterOutage'

type Props = {
  /** Whether the start ended signed in; what comes later doesn't change it. */
  isUserInitiallyAuthenticated: boolean
}

/** All screens, and what lives as long as they do. Later elements are drawn above earlier ones. */
export function RootNavigator({ isUserInitiallyAuthenticated }: Props) {
  useEarlyScreens()
  useActiveTripsNavigation(isUserInitiallyAuthenticated)
  useReloadAfterOutage()
  useEffect(() => {
    // Nobody can be reached under a profile without phone number and e-mail address. After single
    // sign-on the number is asked for, so that needn't be done again.
    const mustSignInAnew =
      !isUserInitiallyAuthenticated &&
      AuthenticatorHelper.rider &&
      !AuthenticatorHelper.isPhoneNumberDue()
    if (mustSignInAnew) routeTo('SelectOrganization', { replace: true })
  }, [isUserInitiallyAuthenticated])

  return (
    <>
      <SystemBar />
      <SplashEnd />
      <ThemeProvider />
      <LocationRequestModalWatcher />
      <LocationShareHandler />
      <UserIntegrityHandler />
      <LostRides />
      <PortalHost name={PortalHosts.Root} />
      <RootStack />
      <ConfirmationModal />
      <LegacyDeepLinkController />
    </>
  )
}
