import { PortalProvider } from '@gorhom/portal'
import { useNavigationContainerRef } from 'expo-router'
import { useEffect } from 'react'

import { SentryHelper } from '@/app-core/logging/SentryHelper'
import { WebAlert } from '@/design-system/alert/WebAlert'
import { StoresProvider } from '@/map/live-vehicle/StoresProvider'
import { LocationHandler } from '@/map/location/LocationHandler'

import { AppProviders } from './AppProviders'

/** Stands around every screen for the whole run of the app. */
export function RootLayout() {
  const navigation = useNavigationContainerRef()
  useEffect(() => SentryHelper.followNavigation(navigation), [navigation])

  return (
    <>
      <StoresProvider>
        <LocationHandler>
          <PortalProvider shouldAddRootHost={false}>
            <AppProviders />
          </PortalProvider>
        </LocationHandler>
      </StoresProvider>
      {/* Alerts may come at any time, as on phones: a missing setting is told before any screen stands. */}
      <WebAlert />
    </>
  )
}
