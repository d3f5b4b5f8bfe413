import { useEffect, type ReactNode } from 'react'
import { AppState } from 'react-native'

import { LocationStore } from '@/app-core/location/LocationStore'
import { Logger } from '@/app-core/logging/Logger'
import type { DevicePosition } from '@/device/location/types'

import { useCurrentLocationWatcher } from './useCurrentLocationWatcher'

const keepPosition = (position: DevicePosition) => LocationStore.setCurrentLocation(position)

/**
 * Knows where the rider is for as long as the app runs. It never asks for the permission, but notices
 * one that was given or taken in the system's settings.
 */
export function LocationHandler({ children }: { children: ReactNode }) {
  const watcher = useCurrentLocationWatcher({ onLocationChange: keepPosition })

  useEffect(() => {
    const verify = (extra?: { nextAppState: string }) =>
      LocationStore.verifyPermissionsAndLocationServices().then(
        () => watcher.ensureRunning(),
        (error) =>
          Logger.info('Failed to verify permissions and location services', { error, extra }),
      )
    void verify()
    const subscription = AppState.addEventListener('change', (nextAppState) => {
      if (nextAppState === 'active') void verify({ nextAppState })
    })
    return () => subscription.remove()
  }, [watcher])

  return children
}
