import { PortalProvider } from '@gorhom/portal'
import { useNavigationContainerRef } from 'expo-router'
import { useEffect } from 'react'

import { SentryHelper } from '@/app-core/logging/SentryHelper'
import { WebAlert } from '@/design-system/alert/WebAlert'
import { LocationHandler } from '@/map/location/LocationHandler'

import { AppProviders } from './AppProviders'

/** Stands around every screen for the whole run of the app. */
export function RootLayout() {
  const navigation = useNavigationContainerRef()
  useEffect(() => SentryHelper.followNavigation(navigation), [navigation])

  return (
    <>
      {/* The provider of the map screens' own stores belongs around this one. */}
      <LocationHandler>
        <PortalProvider shouldAddRootHost={false}>
          <AppProviders />
        </PortalProvider>
      </LocationHandler>
      {/* Alerts may come at any time, as on phones: a missing setting is told before any screen stands. */}
      <WebAlert />
    </>
  )
}
