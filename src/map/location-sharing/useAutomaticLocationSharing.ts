import { useEffect, useRef } from 'react'
import { AppState } from 'react-native'

import type { RiderLocationBody } from '@quillon/rider-app-client/riderLocation'
import { TimeUnits, toMilliseconds } from '@quillon/time/units'

import { Logger } from '@/app-core/logging/Logger'
import type { LiveNumber } from '@/device/live-number/types'
import type { DevicePosition } from '@/device/location/types'

import { useLocationShareMutation } from './useLocationShareMutation'
import { useCurrentLocation } from '../location/useCurrentLocation'

type Options = {
  requestId: string
  /** Which way the rider looks, in degrees. */
  heading?: LiveNumber<number | null>
  enabled?: boolean
  /** Asked before each message: what ends the sharing may not have been noticed yet. */
  isStillAllowed: () => boolean
  /** Milliseconds that lie at least between two messages. */
  updateInterval?: number
}

const defaultInterval = toMilliseconds(15, TimeUnits.Seconds)

/**
 * Goes on telling the platform where the rider is, also while the rider stands still. Nothing is told
 * while the app is hidden: it then learns nothing of the ride, which may have begun.
 */
export function useAutomaticLocationSharing({
  requestId,
  heading,
  enabled = false,
  isStillAllowed,
  updateInterval = defaultInterval,
}: Options) {
  const { currentLocation } = useCurrentLocation()
  const { mutateAsync: share } = useLocationShareMutation(requestId)
  const sentAt = useRef(-Infinity)

  useEffect(() => {
    if (!enabled || !currentLocation) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let isOver = false

    const attempt = async () => {
      const isDue = Date.now() - sentAt.current >= updateInterval
      if (isDue && AppState.currentState !== 'background' && isStillAllowed()) {
        sentAt.current = Date.now()
        await share(toBody(currentLocation, heading?.get())).catch((error) =>
          Logger.warn('Error while sharing location', { error }),
        )
      }
      if (!isOver) timer = setTimeout(() => void attempt(), updateInterval)
    }
    void attempt()
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [enabled, isStillAllowed, currentLocation, updateInterval, heading, share])
}

/** Devices tell what they don't know as null or as a negative number. */
const known = (value?: number | null) =>
  typeof value === 'number' && value >= 0 ? value : undefined

function toBody(
  { coords, timestamp }: DevicePosition,
  heading: number | null | undefined,
): RiderLocationBody {
  return {
    location: { lat: coords.latitude, lng: coords.longitude },
    timestamp,
    heading: known(heading),
    speed: known(coords.speed),
    accuracy: known(coords.accuracy),
  }
}
