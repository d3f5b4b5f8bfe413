import { useNavigationContainerRef } from 'expo-router'
import { useEffect } from 'react'

import { SentryHelper } from '@/app-core/logging/SentryHelper'

import { AppProviders } from './AppProviders'

/** Stands around every screen for the whole run of the app. */
export function RootLayout() {
  const navigation = useNavigationContainerRef()
  useEffect(() => SentryHelper.followNavigation(navigation), [navigation])

  // Place of what runs from the very start: the map's stores, then the location handler.
  return <AppProviders />
}
