import { useIsFocused } from 'expo-router'
import { useState } from 'react'

import { LocationStore } from '@/app-core/location/LocationStore'
import { Logger } from '@/app-core/logging/Logger'
import { useCompass } from '@/device/compass'

import { useLocationStateVerification } from './useLocationStateVerification'

const mostFailures = 3

/** Which way the device points, by its compass alone: for platforms that steady it themselves. */
export function useLocationHeadingWatcher({ enableWatching = true } = {}) {
  const { isLocationEnabled } = useLocationStateVerification()
  const isFocused = useIsFocused()
  const [failures, setFailures] = useState(0)
  const isWatching = enableWatching && isLocationEnabled && isFocused && failures < mostFailures

  // Most errors mean that the rider has taken back the permission, which the check then finds.
  const { heading, isHeadingKnown } = useCompass(isWatching, async (error) => {
    try {
      await LocationStore.verifyPermissionsAndLocationServices()
      Logger.info('Failed to watch heading', { error })
    } catch (reason) {
      setFailures((count) => count + 1)
      Logger.warn('Failed to verify permissions and location services', { error: reason })
    }
  })
  return { currentHeading: heading, isHeadingAvailable: isHeadingKnown && isWatching }
}
