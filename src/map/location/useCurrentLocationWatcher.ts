import { useEffect, useState } from 'react'

import { DEFAULT_LOCATION_OPTIONS } from '@/app-core/location/LocationStore'
import type { DevicePosition } from '@/device/location/types'

import { PositionWatcher } from './PositionWatcher'
import { useLocationStateVerification } from './useLocationStateVerification'

type Settings = {
  enableWatching?: boolean
  onLocationChange?: (position: DevicePosition) => void
}

/** Tells every position of the device while the app may know it. */
export function useCurrentLocationWatcher(
  { enableWatching = true, onLocationChange }: Settings = {},
  options = DEFAULT_LOCATION_OPTIONS,
) {
  const { isLocationEnabled } = useLocationStateVerification()
  const [watcher] = useState(() => new PositionWatcher())

  useEffect(() => watcher.setUp(options, onLocationChange), [watcher, options, onLocationChange])
  useEffect(() => {
    watcher.evaluate(enableWatching && isLocationEnabled)
    return () => watcher.evaluate(false)
  }, [watcher, enableWatching, isLocationEnabled])

  return watcher
}
