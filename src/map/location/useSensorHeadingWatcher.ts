import { useEffect, useRef, useState } from 'react'
import { AppState } from 'react-native'

import { LocationStore } from '@/app-core/location/LocationStore'
import { Logger } from '@/app-core/logging/Logger'
import { useTurningHeading } from '@/device/turning-sensor'

import { useCurrentLocation } from './useCurrentLocation'

const refreshAge = 30_000

/**
 * Which way the device points. The compass is read now and then; the rotation sensor carries each
 * reading on without the script thread.
 */
export function useSensorHeadingWatcher({ enableWatching = true } = {}) {
  const { isLocationEnabled, currentLocation } = useCurrentLocation()
  const isWanted = enableWatching && isLocationEnabled
  const { heading, isSensorAvailable, setCompass } = useTurningHeading(isWanted)
  const isWatching = isWanted && isSensorAvailable
  const [isKnown, setIsKnown] = useState(false)
  const reader = useRef<{ read: () => void; lastReadAt?: number }>(undefined)

  useEffect(() => {
    if (!isWatching) return
    const current = { read: () => void readCompass(), lastReadAt: undefined as number | undefined }
    const readCompass = async () => {
      try {
        const { trueHeading } = await LocationStore.getHeading()
        if (reader.current !== current) return
        const reading = trueHeading > -1 ? Math.round(trueHeading) : null
        current.lastReadAt = Date.now()
        setCompass(reading)
        setIsKnown(reading !== null)
      } catch (error) {
        Logger.info('Failed to update initial heading', { error })
      }
    }
    reader.current = current
    current.read()
    const subscription = AppState.addEventListener(
      'change',
      (state) => state === 'active' && current.read(),
    )
    return () => {
      subscription.remove()
      reader.current = undefined
      setCompass(null)
      setIsKnown(false)
    }
  }, [isWatching, setCompass])

  useEffect(() => {
    const { lastReadAt, read } = reader.current ?? {}
    if (lastReadAt !== undefined && Date.now() - lastReadAt >= refreshAge) read?.()
  }, [currentLocation])

  return { currentHeading: heading, isHeadingAvailable: isKnown && isWatching }
}
